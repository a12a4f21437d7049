namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>The text that goes with a prize item; it may be empty.</summary>
public readonly record struct ItemOptionID(string ID)
{
    public string ID { get; } = ValidationHelper.ThrowIfNull(ID, "ItemOptionID.ID");

    public static explicit operator ItemOptionID(string raw) => new(raw);

    public static implicit operator string(ItemOptionID value) => value.ID;
}

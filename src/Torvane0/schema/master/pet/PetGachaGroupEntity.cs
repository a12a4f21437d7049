namespace Torvane0.Database;

/// <summary>Membership of one pet in a lot group.</summary>
public sealed class PetGachaGroupEntity : CommonMasterEntity
{
    public int group_id { get; set; }

    /// <summary>The pet (<c>PetInfoEntity</c> id).</summary>
    public int pet_id { get; set; }

    /// <summary>Display order in the rate list, highest first.</summary>
    public int priority { get; set; }

    /// <summary>1 marks a featured pet.</summary>
    public int pick_up { get; set; }
}

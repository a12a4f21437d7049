/*
 * Draws one member of the party and plays its part in an attack. The party sets the unit's place
 * and then its data, and Refresh turns the monster into a skin and a drawing order for the sprite.
 * On each blow the party calls PlayAttack, which lunges the sprite and plays the monster's effect
 * at one of the range markers.
 */
using Torvane0.CharaSprite;

namespace Torvane0.Outgame;

public readonly record struct AttackMyChara_UnitData(AttackBlueEntity? AttackBlue);

/// <summary>One monster of the marching party.</summary>
[Prefab(PrefabsType.AttackMyChara_Unit)]
public sealed class AttackMyChara_Unit : Component, ICharaSprite
{
    private const float OrdersPerUnit = 20;

    private static readonly Clip Lunge = new Clip("Lunge", 0.26f, Ease.OutQuad).MoveX("", 0, (0.08f, 1f), (0.26f, 0f)).Angle("", 0, -14, 0);

    private AttackCharaSprite _attackCharaSprite = null!;

    public ReactiveProperty<AttackMyChara_UnitData> Data { get; } = new();

    /// <summary>Where hits land, from the nearest range to the farthest.</summary>
    public AttackMyChara_EffectContainer[] EffectContainers { get; } = [new(new(3.7f, 0.5f)), new(new(4.1f, 0.9f)), new(new(4.5f, 0.3f))];

    /// <summary>
    /// Hit points belong to the party as a whole, so a single unit has no death to show.
    /// </summary>
    public bool HasDead => false;
    public bool IsJumping => false;

    public void PlayAttack()
    {
        // A place without a monster stays still.
        if (Data.Value.AttackBlue is not { } monster)
            return;

        _attackCharaSprite.GetComponent<Animator>()!.Play(Lunge.Name, 0);
        var effect = MasterDatas.List<AttackEffectEntity>().FindById(monster.effecrt_id);
        // A monster without an effect row, or with an untitled one, uses the default hit; without
        // a row the nearest marker is taken.
        var name = effect is { title.Length: > 0 } ? effect.title : AttackEffects.DefaultHit;
        AttackEffects.Play(name, EffectContainers.Safe(effect?.range_index ?? 0));
    }

    protected override Node Layout() => new(
        "",
        [
            _attackCharaSprite = Node.Create(new AttackCharaSprite(isHuman: false)).With(new Animator(new Clip("Rest"), Lunge)),
            .. EffectContainers.Select(container => Node.Create(container).Node),
        ]);

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(AttackMyChara_UnitData data)
    {
        // Without a monster the skin is null, and that too is passed on to the sprite.
        var skin = data.AttackBlue is { } monster ? new SkinEntity(MasterDatas.List<BlueEntity>().Get(monster.skin_blue_id)) : null;
        // Lower units are drawn in front: a height of -1.54 gives Party + 30, and one of 1.04
        // gives Party - 20.
        _attackCharaSprite.SetOrder(AttackOrder.Party - (int)(Node.LocalPosition.Y * OrdersPerUnit));
        _attackCharaSprite.Data.OnNext(new(this, skin, CharaSpriteMode.Attack));
    }
}

/*
 * Shows a lost fight in the main dungeon, with two hints on getting stronger. Setting both buttons
 * in Layout is enough to make them work, since the base class's OnStart connects them to the
 * owner; this class adds just the sound.
 */
namespace Torvane0.Outgame;

/// <summary>A loss in the main dungeon, with the ways to get stronger.</summary>
[Prefab(PrefabsType.AttackGameOver)]
public sealed class AttackGameOver : AttackBaseResult
{
    protected override Node Layout() => Panel(Column(
        Box(280, 200, Picture("Textures/Attack/Battle/Defeat", 280, 200).At(Anchor.Center).With(new Animator(Motion.Bob))),
        Title(Outlined("敗北…", Theme.TextHuge), Theme.Rim),
        Card(
            Line("もっと強くなって再挑戦しよう").Tall(44),
            Hint("Textures/Attack/Power/Attack", "青コインでレベルアップ"),
            Hint("Icons/Reward/AttackSkin", "ガチャで仲間を増やす")).Wide(536),
        Row(_buttonClose = QuietButton(), _buttonGacha = PrimaryButton("ガチャへ"))).Wide(536));

    protected override void OnStart()
    {
        base.OnStart();
        GAM.I?.PlayOneShotSeAsync("se_attack_game_over").Forget();
    }

    private static Node Hint(string icon, string text) => ListRow(Icon(icon, 64), Line(text));
}

/*
 * Builds the countdowns of two gacha games, which differ in their prompt.
 */
namespace Torvane0.Ingame;

partial class StartCountDown
{
    public static StartCountDown Tapping() => Build("画面を連打しよう！").GetComponent<StartCountDown>()!;

    [Prefab(PrefabsType.StartHighLowCountDown)]
    private static Node HighLow() => Build("次のカードを当てよう！");
}

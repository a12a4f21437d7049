/*
 * Waits, from OnStart on, until the quiz may be shown and the local player exists, then adds one
 * numbered sprite to each floor switch and hide box in the scene, inactive ones included.
 */
namespace Torvane0.Database.Service;

/// <summary>Hangs each answer's number over the floor switch or the locker that stands for it.</summary>
public sealed class QuizAnswerSigns : Component
{
    private const float OverSwitch = 1.55f;
    private const float OverLocker = 2.45f;

    protected override void OnStart() => HangAsync().Forget();

    private static void Hang(LongTapObject spot, int index, float height)
    {
        // The art counts from 1 and the spots from 0, so index 0 loads Sign1. One sorting step
        // above the spot keeps the sign in front of it.
        var sign = new Node("Sign").AddComponent(new SpriteRenderer
        {
            Sprite = Art.Sprite($"Outgame/Quiz/Sign{index + 1}"),
            SortingOrder = spot.SortingOrderByCurrentGrid + 1,
        });
        spot.Node.Add(sign);
        sign.Node.AnchoredPosition = new Vector2(0.5f, height);
    }

    private async Task HangAsync()
    {
        await Wait.Until(() => QuizService.Data.Value.CanShow && ThisMatch.Me is not null, Lifetime);
        Scene.FindAll<FloorSwitch>(includeInactive: true).ForEach(plate => Hang(plate, plate.Id, OverSwitch));
        Scene.FindAll<HideBox>(includeInactive: true).ForEach(locker => Hang(locker, locker.Index, OverLocker));
    }
}

namespace Torvane0.Tests;

/// <summary>Makes every view and component of the game once, in a running match, and steps it. A logged error fails the test.</summary>
public sealed class ViewSweepTests : MatchTest
{
    /// <summary>They work on the node, the scene or the data of an owner, which other tests give them.</summary>
    private static readonly Type[] Attached =
    [
        typeof(GridController), typeof(CameraBlendController), typeof(AttackGame), typeof(AttackMyChara_Attack), typeof(AttackBattlePass),
        typeof(AttackHomeTutorial), typeof(ButtonGatherGacha), typeof(ColordButtonText), typeof(BaseScrollRect), typeof(ScrollEventBypass),
        typeof(MWFpsCalculator),
    ];

    private static readonly Type[] Components =
    [
        .. typeof(MainController).Assembly.GetTypes().Where(type =>
            type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.ContainsGenericParameters
            && type.GetConstructor(Type.EmptyTypes) is not null).Except(Attached),
    ];

    [Fact]
    public void EveryViewAndComponentStandsByItself()
    {
        StartMatch();
        List<string> faults = [];
        foreach (var template in Templates.All.Where(template => !template.Path.StartsWith(Templates.SceneFolder)).ToList())
            Try(template.Path, () => template.Instantiate(Canvas.Create("Bare")));
        foreach (var type in Components)
            Try(type.Name, () => Node.Create((Component)Activator.CreateInstance(type)!));
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Try(string name, Func<Node?> make)
        {
            var before = Scene.Roots.ToHashSet();
            try
            {
                make();
                GameLoop.Step(3);
            }
            catch (Exception error)
            {
                faults.Add($"{name}: {error.Message}");
            }

            faults.AddRange(TakeErrors().Select(error => $"{name}: {error.Split('\n')[0]}"));
            foreach (var root in Scene.Roots.Except(before).ToList())
                root.DestroyImmediate();
        }
    }
}

/*
 * Covers the small shared helpers: random draws, list functions, directions, template paths, error
 * logging and stored keys. The tests are independent of one another; those that expect a logged
 * error fetch it with TakeErrors.
 */
namespace Torvane0.Tests;

public sealed class HelperTests : GameTest
{
    [Fact]
    public void DrawsRepeatFromASeedAndPutNothingBack()
    {
        int[] numbers = [1, 2, 3, 4, 5, 6];
        // Four are asked for but three numbers are even. The missing place is filled with 0, and
        // no number is drawn twice.
        var draw = numbers.GetRandoms(new SeededRandom(7), 4, number => number % 2 == 0);
        Assert.Equal(draw, numbers.GetRandoms(new SeededRandom(7), 4, number => number % 2 == 0));
        Assert.Equal([0, 2, 4, 6], draw.Order());
    }

    [Fact]
    public void LotsFollowTheirWeights()
    {
        var weights = new Dictionary<char, float> { ['x'] = 1, ['y'] = 0, ['z'] = 3 };
        var draws = Enumerable.Range(0, 4000).Select(_ => ProbabilityCalclator.DetermineFromDict(weights)).ToList();
        Assert.DoesNotContain('y', draws);
        // Weight 1 of 4 expects 1000 of the 4000 draws; the margin of 100 is over three standard
        // deviations.
        Assert.InRange(draws.Count(key => key == 'x'), 900, 1100);
    }

    [Fact]
    public void EveryElementTiedForBestIsKept()
    {
        string[] words = ["abc", "", "hello", "world", ""];
        // Called through the class because LINQ has methods of the same name that return a single
        // element.
        Assert.Equal(["hello", "world"], IEnumerableExtension.MaxBy(words, word => word.Length));
        Assert.Equal(["", ""], IEnumerableExtension.MinBy(words, word => word.Length));
    }

    [Fact]
    public void IntegerListsReadGapsAsZero()
    {
        Assert.Equal([3, 0, 5], "3,,5".IntArray());
        // Splitting an empty text still gives one empty piece, hence one zero and not an empty
        // array.
        Assert.Equal([0], "".IntArray());
    }

    /// <summary>
    /// A value that is no real direction turns into None whichever way it is turned.
    /// </summary>
    [Theory]
    [InlineData(Direction.Up, Direction.Right, Direction.Down, Direction.Left)]
    [InlineData(Direction.Left, Direction.Up, Direction.Right, Direction.Down)]
    [InlineData(Direction.End, Direction.None, Direction.None, Direction.None)]
    public void DirectionsTurn(Direction from, Direction clockwise, Direction reverse, Direction counter) =>
        Assert.Equal((clockwise, reverse, counter), (from.GetClockWiseDir(), from.GetReverseDir(), from.GetCounterClockWiseDir()));

    [Fact]
    public void EveryTemplateHasAFolder()
    {
        // The template's name is appended directly to its folder, so a missing slash would spoil
        // the path.
        Assert.All(Prefabs.ResourcePaths, folder => Assert.EndsWith("/", folder));
        Assert.Equal("Prefabs/Ingame/game_contoroller/game_controller", PrefabsType.game_controller.ObtainPath());
    }

    [Fact]
    public void ANumberedTemplateIsPlacedUnderItsParentAndAMissingOneIsLogged()
    {
        var path = PrefabsType.ThunderPoint.ObtainPath();
        Templates.Register(new Template($"{path}90", () => new Node { LocalScale = new(2) }, BuiltIn: true));

        Assert.Equal(new Vector3(2), PrefabsType.ThunderPoint.InstantiateThis(90, null, AssetLoadType.Builtin)!.LocalScale);
        // Under a parent the scale is reset to one, whereas without a parent the template keeps
        // its own 2.
        Assert.Equal(Vector3.One, PrefabsType.ThunderPoint.InstantiateThis(90, new Node(), AssetLoadType.Builtin)!.LocalScale);
        Assert.Null(PrefabsType.ThunderPoint.InstantiateThis(91, null, AssetLoadType.Builtin));
        Assert.Contains($"Resource Missing: {path}91 Builtin", TakeErrors());
    }

    [Fact]
    public void ErrorsNameTheirCallerEvenWhenLoggingIsOff()
    {
        // Switching off verbose logging must not silence errors, and the class and method in
        // brackets are the caller's.
        Log.IsVerbose = false;
        Debug.LogError("x");
        Assert.Equal([$"[HelperTests#{nameof(ErrorsNameTheirCallerEvenWhenLoggingIsOff)}] x"], TakeErrors());
    }

    [Fact]
    public void WritingTheRandomKeyKeepsTheOtherKeys()
    {
        var databaseKey = EasySaveUtility.GetDBKey();
        // The argument is the length of the new key. The database key is read beforehand to show
        // that this write leaves it alone.
        EasySaveUtility.InitRandomKey(7);
        Assert.Matches("^[0-9A-Za-z]{7}$", EasySaveUtility.GetRandomKey());
        Assert.Equal(databaseKey, EasySaveUtility.GetDBKey());
    }
}

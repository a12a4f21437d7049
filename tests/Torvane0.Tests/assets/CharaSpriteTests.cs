/*
 * Checks which sprites a character figure shows for its skin and mode, and which pose is visible
 * as frames pass. Show builds a Figure from a skin row and hands it its data, then steps the loop
 * five frames so that the sprites are in place before a test reads them. Figure supplies the
 * layout and the two flags that the walk test switches.
 */
using Torvane0.CharaSprite;

namespace Torvane0.Tests;

public sealed class CharaSpriteTests : GameTest
{
    [Theory]
    [InlineData(false, CharaSpriteMode.Run, "6 7 8 12")]
    [InlineData(true, CharaSpriteMode.Run, "3 4 5 3")]
    [InlineData(false, CharaSpriteMode.Attack, "3 4 5 3")]
    [InlineData(true, CharaSpriteMode.Attack, "")]
    public void TheModeAndTheSkinChooseTheFacing(bool isMonster, CharaSpriteMode mode, string frames)
    {
        var figure = Show(isMonster, mode);
        // Inactive poses are included, so the numbers come out in child order. A name gives its
        // part after the last underscore, and four missing sprites join to three spaces, which
        // Trim turns into the empty expectation.
        var numbers = figure.GetComponentsInChildren<SpriteRenderer>(includeInactive: true)
            .Select(pose => pose.Sprite?.Name.Split('_')[^1]);
        Assert.Equal(frames, string.Join(' ', numbers).Trim());
    }

    [Fact]
    public void TheWalkStartsAgainAfterAJumpAndEndsInDeath()
    {
        var figure = Show(isMonster: false, CharaSpriteMode.Run);
        string After(int frames)
        {
            GameLoop.Step(frames);
            return Assert.Single(figure.GetComponentsInChildren<SpriteRenderer>()).Name;
        }

        figure.IsJumping = true;
        Assert.Equal("Walk0", After(1));
        figure.IsJumping = false;
        // Sampling 6 frames after the landing and then at steps of 12 catches one pose per sample.
        Assert.Equal(["Stand", "Walk1", "Stand", "Walk0"], [After(6), After(12), After(12), After(12)]);
        figure.HasDead = true;
        Assert.Equal("Death", After(1));
    }

    private static Figure Show(bool isMonster, CharaSpriteMode mode)
    {
        var skin = new SkinEntity { id = 2, PrefabId = 1, IsBlue = isMonster, SkinSize = isMonster ? SkinSize.L : SkinSize.M };
        var figure = Node.Create<Figure>();
        figure.Data.Value = new CharaSpriteData(figure, skin, mode);
        GameLoop.Step(5);
        return figure;
    }

    private sealed class Figure : BaseCharaSprite, ICharaSprite
    {
        public bool HasDead { get; set; }

        public bool IsJumping { get; set; }

        protected override Node Layout()
        {
            // The range leaves out the last enum name, which gets no renderer.
            _sprites = [.. Enum.GetNames<CharaSpriteType>()[..^1].Select(name => new Node(name).AddComponent<SpriteRenderer>())];
            return new Node("Figure", [.. _sprites]);
        }
    }
}

using System.Text;
using System.Text.RegularExpressions;

namespace Torvane0.Playtest;

/// <summary>The scene as a player sees it: what is shown, and where a finger would have to go.</summary>
public static class SceneView
{
    private const float FaintestAlpha = 0.05f;

    /// <summary>Every text that is drawn, front first. One that has scrolled out of its view counts: a player can get to it.</summary>
    public static IEnumerable<Label> Labels() =>
        Enumerable.Reverse(Scene.FindAll<Label>()).Where(label => label is { Enabled: true, Text.Length: > 0 } && IsShown(label.Node));

    /// <summary>The shown nodes that a word means, best first: whole texts before texts that only hold it, front before back.</summary>
    public static IEnumerable<Node> Find(Word word)
    {
        if (!word.IsQuoted)
        {
            string[] names = word.Text.Split('/');
            return Enumerable.Reverse(Scene.Nodes()).Where(node => HasPath(node, names) && IsShown(node));
        }
        return Labels().Select(label => (label.Node, Text: OneLine(label))).Where(label => label.Text.Contains(word.Text))
            .OrderBy(label => label.Text != word.Text).Select(label => label.Node);
    }

    /// <summary>The first match of a pattern in any shown text, or its first group when it has one.</summary>
    public static string? Match(string pattern) => Labels().Select(label => Regex.Match(OneLine(label), pattern))
        .Where(match => match.Success).Select(match => match.Groups[match.Groups.Count > 1 ? 1 : 0].Value).FirstOrDefault();

    /// <summary>What takes a press meant for this node: the control round it, else the first one in it, else the node itself.</summary>
    public static Node Pressable(Node node) => node.GetComponentInParent<Control>() ?? node.GetComponentInChildren<Control>() ?? node;

    /// <summary>Where to press the first of the targets that a finger can reach.</summary>
    public static Vector2? FirstInReach(params Word[] targets) =>
        targets.SelectMany(Find).Select(PressPoint).FirstOrDefault(point => point is not null);

    public static bool IsInReach(Word target) => FirstInReach(target) is not null;

    /// <summary>Where to press to reach the node; null while it is covered, off the screen or switched off.</summary>
    public static Vector2? PressPoint(Node node)
    {
        var target = Pressable(node);
        var point = HitTest.ScreenCenter(node.IsUnder(target) ? node : target);
        bool isReached = HitTest.At(point) is { } hit
            && (hit.IsUnder(target) || target.GetComponent<Control>() is null && target.IsUnder(hit));
        return isReached && Screen.SafeArea.Contains(point) && target.GetComponent<Control>() is not { IsUsable: false } ? point : null;
    }

    public static void ThrowOnOverflow()
    {
        string[] spilled =
            [.. Labels().Where(label => label.Overflows).Select(label => $"\"{OneLine(label)}\" in {label.Node.Path} {label.Node.Size}")];
        if (spilled.Length > 0)
            throw new ScriptException($"text overflows its box: {string.Join("; ", spilled)}");
    }

    /// <summary>The shown texts and controls, under the named nodes that hold them. A star marks what can be tapped now.</summary>
    public static string Describe()
    {
        var text = new StringBuilder();
        foreach (var root in Scene.Roots)
            Describe(root, 0, text);
        return text.ToString();
    }

    private static void Describe(Node node, int depth, StringBuilder text)
    {
        if (!IsShown(node) || node.GetComponentInChildren<Label>() is null && node.GetComponentInChildren<Control>() is null)
            return;
        var label = node.GetComponent<Label>();
        bool isControl = node.GetComponent<Control>() is not null;
        bool isListed = isControl || label is { Text.Length: > 0 } || node.Name.Length > 0 && label is null;
        if (isListed)
            text.Append(' ', depth * 2).Append(node.Name).Append(isControl && PressPoint(node) is not null ? "*" : "")
                .AppendLine(label is null ? "" : $" \"{OneLine(label)}\"");
        foreach (var child in node.Children)
            Describe(child, isListed ? depth + 1 : depth, text);
    }

    private static string OneLine(Label label) => label.PlainText.ReplaceLineEndings("");

    private static bool IsShown(Node? node) => node is null
        || node.Active && node.LocalScale.X != 0 && node.GetComponent<CanvasGroup>() is not { Alpha: < FaintestAlpha }
            && IsShown(node.Parent);

    /// <summary>The last name is the node's own. The others are ancestors, with any number of unnamed steps between.</summary>
    private static bool HasPath(Node node, ReadOnlySpan<string> names)
    {
        if (!IsCalled(node, names[^1]))
            return false;
        names = names[..^1];
        for (var above = node.Parent; above is not null && !names.IsEmpty; above = above.Parent)
            names = IsCalled(above, names[^1]) ? names[..^1] : names;
        return names.IsEmpty;
    }

    private static bool IsCalled(Node node, string name) => node.Name == name || node.Components.Any(part => part.GetType().Name == name);
}

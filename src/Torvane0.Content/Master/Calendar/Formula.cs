/*
 * Replaces each {...} in a text with the value of its expression, using one Formula per
 * placeholder. Parsing and calculating happen in a single recursive descent: the methods call each
 * other from the loosest operators down to single atoms. They all take tokens from the front of
 * one shared queue, so an instance can be evaluated just once. A syntax error, an unknown name or
 * values that do not fit together end in a FormatException that quotes the formula.
 */
using System.Text.RegularExpressions;

namespace Torvane0.Content;

/// <summary>Works out {sums} over integers, reals, dates and durations; {n: a|b|c} picks in turn and {start:M月} formats.</summary>
internal sealed partial class Formula(string text, FormulaScope scope)
{
    private readonly Queue<string> _tokens = new(Token().Matches(text).Select(match => match.Value));

    public static string Fill(string text, FormulaScope scope) => Placeholder().Replace(text, match =>
    {
        var value = new Formula(match.Groups["sum"].Value, scope).Evaluate();
        var format = match.Groups["format"].Value.Trim();
        if (format.Contains('|') && value is long turn)
        {
            var choices = format.Split('|');
            // Wraps round in both directions: with three choices, 4 picks index 1 and -1 picks
            // index 2.
            return choices[(turn % choices.Length + choices.Length) % choices.Length].Trim();
        }

        var standard = value switch { DateTime => MasterColumn.DateFormat, double => "0.######", _ => null };
        return ((IFormattable)value).ToString(format == "" ? standard : format, null);
    });

    private object Evaluate()
    {
        var value = Sum();
        return _tokens.Count == 0 ? value : throw Mistake($"'{_tokens.Peek()}' is not expected");
    }

    private object Sum() => Chain(Product, "+", "-");

    private object Product() => Chain(Power, "*", "/", "%");

    private object Power() => Chain(Atom, "^");

    /// <summary>
    /// Groups from the left, for ^ too: 2^3^2 is (2^3)^2 = 64. The operator leaves the queue before
    /// the next operand is read.
    /// </summary>
    private object Chain(Func<object> operand, params string[] operators)
    {
        var value = operand();
        while (_tokens.TryPeek(out var next) && operators.Contains(next))
            value = Apply(value, _tokens.Dequeue()[0], operand());
        return value;
    }

    private object Atom()
    {
        var token = _tokens.TryDequeue(out var next) ? next : throw Mistake("it ends too early");
        // Minus, int and rand take just the next atom, so -2^2 is (-2)^2 = 4, and int needs
        // brackets round a longer sum. int cuts off the fraction, while rand rounds its seed.
        return token switch
        {
            "(" => Closed(Sum()),
            "-" => Apply(-1L, '*', Atom()),
            "int" => (long)Convert.ToDouble(Number(Atom())),
            "rand" => Scatter(Convert.ToInt64(Number(Atom()))),
            _ when char.IsAsciiDigit(token[0]) => Literal(token),
            _ => scope.Find(token) ?? throw Mistake($"'{token}' has no value in this row"),
        };
    }

    private object Closed(object value) => _tokens.TryDequeue(out var token) && token == ")" ? value : throw Mistake("')' is missing");

    private object Number(object value) => value is long or double ? value : throw Mistake("a number is needed");

    private static object Literal(string token) => token[^1] switch
    {
        'd' => TimeSpan.FromDays(double.Parse(token[..^1])),
        'h' => TimeSpan.FromHours(double.Parse(token[..^1])),
        'm' => TimeSpan.FromMinutes(double.Parse(token[..^1])),
        's' => TimeSpan.FromSeconds(double.Parse(token[..^1])),
        _ when token.Contains('.') => double.Parse(token),
        _ => long.Parse(token),
    };

    /// <summary>
    /// The order of the arms matters: two integers meet the first one, so 7/2 is 3, while 7/2.0
    /// falls through to the third and gives 3.5.
    /// </summary>
    private object Apply(object left, char operation, object right) => (left, operation, right) switch
    {
        (long a, '/', long b) => a / b,
        (long a, _, long b) => (long)Calculate(a, operation, b),
        (long or double, _, long or double) => Calculate(Convert.ToDouble(left), operation, Convert.ToDouble(right)),
        (DateTime date, '+', TimeSpan span) => date + span,
        (DateTime date, '-', TimeSpan span) => date - span,
        (long times, '*', TimeSpan span) => times * span,
        (TimeSpan span, '*', long times) => times * span,
        _ => throw Mistake($"'{operation}' does not fit these values; a date takes a duration such as 3d"),
    };

    /// <summary>
    /// The remainder takes the sign of b, so -1 % 7 gives 6. Power is the default arm, since Chain
    /// passes no other operator.
    /// </summary>
    private static double Calculate(double a, char operation, double b) => operation switch
    {
        '+' => a + b,
        '-' => a - b,
        '*' => a * b,
        '/' => a / b,
        '%' => (a % b + b) % b,
        _ => Math.Pow(a, b),
    };

    /// <summary>A number that looks random and depends only on its seed.</summary>
    private static long Scatter(long seed) => Convert.ToInt64(Hash.Of(seed.ToString())[..7], 16);

    private FormatException Mistake(string reason) => new($"{{{text}}}: {reason}");

    [GeneratedRegex(@"\d+(\.\d+)?[dhms]?|[A-Za-z_]\w*|\S")]
    private static partial Regex Token();

    /// <summary>
    /// A sum cannot hold a colon, so the first one starts the format and {start:H:mm} keeps its
    /// second.
    /// </summary>
    [GeneratedRegex(@"\{(?<sum>[^{}:]+)(:(?<format>[^{}]*))?\}")]
    private static partial Regex Placeholder();
}

namespace Torvane0.Database;

/// <summary>A bingo term; the running term is an active row.</summary>
public sealed class BingoTermEntity : CommonUnlockEntity
{
    /// <summary>The <c>BingoEntity</c> card of the term.</summary>
    public int main_id { get; set; }
}

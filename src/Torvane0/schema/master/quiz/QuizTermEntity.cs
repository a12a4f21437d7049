namespace Torvane0.Database;

/// <summary>A quiz-tower term; the running term is the first active row.</summary>
public sealed class QuizTermEntity : CommonUnlockEntity
{
    /// <summary>The <c>QuizEntity</c> of the term.</summary>
    public int main_id { get; set; }
}

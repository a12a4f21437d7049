/*
 * Resolves a quiz question's answer text by index and its picture path by image type.
 */
namespace Torvane0.Database;

/// <summary>The answers and picture of a quiz question.</summary>
public static class QuizDetailEntityExtension
{
    private const int SkinImage = 1;
    private const int MonsterImage = 2;

    /// <summary>
    /// An index outside 1 to 3 gives answer0, without an error.
    /// </summary>
    public static string GetAnswerContent(this QuizDetailEntity question, int index) => index switch
    {
        1 => question.answer1,
        2 => question.answer2,
        3 => question.answer3,
        _ => question.answer0,
    };

    /// <summary>
    /// The monster row is wrapped in a SkinEntity so that ThumbnailPath can serve both kinds.
    /// </summary>
    public static string ImagePath(this QuizDetailEntity question) => question.image_type switch
    {
        SkinImage => SkinService.ThumbnailPath(SkinService.GetSkin(question.image_value)),
        MonsterImage => SkinService.ThumbnailPath(new SkinEntity(MasterDatas.List<BlueEntity>().Get(question.image_value))),
        _ => "",
    };
}

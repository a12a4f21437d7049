namespace Torvane0.Outgame.Popup;

/// <summary>A term of the quiz tower, with its floors from the bottom up.</summary>
public readonly record struct PopupQuizFloorData(QuizTermEntity? QuizTerm, QuizEntity Quiz, QuizFloorEntity[] QuizFloors);

public interface IPopupQuizFloorDelegate
{
    void PopupQuizFloorHelpButtonTapped(PopupQuizFloorData data);

    void PopupQuizFloorChallengeButtonTapped(PopupQuizFloorData data);

    void PopupQuizFloorCellTapped(
        QuizTermEntity quizTerm, QuizFloorEntity quizFloor, TowerDetailEntity towerDetail, TowerCellStateType towerCellStateTypeCell);
}

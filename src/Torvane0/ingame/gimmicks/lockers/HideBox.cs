/*
 * Lets a character hide in a locker and come out again. A completed tap runs Action, which picks
 * Enter or Leave; both go through Anim to SwingDoorAsync, which shows the first look, moves the
 * character half a second later, shows the second look and closes. IsAnimNow bars a new action
 * until the door is shut. In a quiz tower the closed door then submits the locker's answer.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A locker that hides one human. Whoever enters pushes out the one inside.</summary>
[Prefab(PrefabsType.gimmick_locker, BuiltIn = true)]
public sealed partial class HideBox : StageGimmick
{
    private const double StepSeconds = 0.5;
    private const double QuizAnswerSeconds = 1;

    public enum Look { Close, Open, OpenHuman }

    public bool IsHorror { get; set; }
    public int Index { get; set; }
    public bool IsAnimNow { get; private set; }

    /// <summary>
    /// No occupant is stored. The locker is taken if a living, hidden human's cell is the one just
    /// below it; without a field it counts as empty.
    /// </summary>
    private bool IsTaken => Field?.Humans.Exists(human => human.IsAlive && human.IsHiddenInBox && IsAbove(human.CurGrid)) == true;

    public override bool IsAbleToStartProgress(GridCell g) => g.Direction == Direction.Up && IsAbove(g);

    public bool CanAction(PlayerChara? chara) => !IsAnimNow && chara.IsAlive && IsAbove(chara.CurGrid);

    /// <summary>Lets the character in or out. Every client runs it for the same character.</summary>
    public bool Action(PlayerChara? chara)
    {
        // The null test has to come first, because CanAction reads the character's members.
        if (chara is null || !CanAction(chara))
            return false;

        // A hidden character leaves, with two exceptions: the horror case only raises its event,
        // and in a quiz tower nothing happens. All branches return true, so OnCompleteCB still
        // calls TouchHideBox.
        if (!chara.IsHiddenInBox)
            Enter(chara);
        else if (IsHorror && chara.IsMe && MasterDatas.IsHorror(chara.CharaName))
            GlobalEventDispatcher.Invoke(DispatchEventType.PlayHorror);
        else if (!TowerService.IsQuizTower)
            Leave(chara);
        return true;
    }

    /// <summary>
    /// A taken locker first opens on its present occupant, an empty one on nothing. Both end on the
    /// newcomer, whose portrait is requested between the two looks.
    /// </summary>
    public bool Enter(PlayerChara chara) => Anim(chara, IsTaken ? Look.OpenHuman : Look.Open, Look.OpenHuman);

    public bool Leave(PlayerChara chara) => Anim(chara, Look.OpenHuman, Look.Open);

    protected override void OnCreate()
    {
        base.OnCreate();
        _spriteRenderers = AnimObjs;
        ProgressMaxValue = OneTap;
        IsShowProgress = false;
        OnCompleteCB = chara =>
        {
            if (Action(chara))
                chara.TouchHideBox(this);
        };
        RefreshTextures().Forget();
    }

    /// <summary>
    /// A locker at (4, 7) is used from the cell whose upper neighbour is (4, 7).
    /// </summary>
    private bool IsAbove(GridCell cell) => cell.GetNextGrid(Direction.Up).IsSameGrid(CurGrid);

    private bool Anim(PlayerChara chara, Look first, Look second)
    {
        if (IsAnimNow)
            return false;

        SwingDoorAsync(chara, first, second).Forget();
        return true;
    }

    private async Task SwingDoorAsync(PlayerChara chara, Look first, Look second)
    {
        // Set before the first await, so a second call made right after this one is already
        // refused by Anim.
        IsAnimNow = true;
        ShowAnimObj(first);
        OnPrepare(chara);
        await Wait.Seconds(StepSeconds, Lifetime);

        // Its player may have left the room meanwhile.
        if (chara.IsAlive)
        {
            OnOpened(chara);
            RefreshSkin(chara);
        }

        ShowAnimObj(second);
        await Wait.Seconds(StepSeconds, Lifetime);

        ShowAnimObj(Look.Close);
        // Released before the quiz delay, so the answer does not hold the door locked.
        IsAnimNow = false;
        if (TowerService.IsQuizTower)
            await ShowQuizResultAsync();
    }

    private void OnPrepare(PlayerChara chara)
    {
        chara.ReadyToBoxAction();
        if (IsVisible && chara.IsMe)
            GimmickArt.PlaySe("se_closet");
    }

    private void OnOpened(PlayerChara chara)
    {
        // The character's state after the wait decides, not the looks passed in. In any state but
        // these two, nothing is done.
        if (chara.CurState == CharaState.ReadyToLeave)
        {
            chara.LeaveBox(false);
        }
        else if (chara.CurState == CharaState.ReadyToHide)
        {
            chara.EnterBox();
            chara.AddResultChallenge(TaskChallenge.NoGimmick, 1);
            chara.AddResultChallenge(TaskChallenge.Locker, 1);
        }
    }

    private async Task ShowQuizResultAsync()
    {
        await Wait.Seconds(QuizAnswerSeconds, Lifetime);
        // The answer cell is matched by Index; if none has it, nothing is tapped.
        Scene.FindAll<QuizAnswerCell>().Find(cell => cell.Data.Value.Index == Index)?.QuizAnswerCellOnTapped();
    }
}

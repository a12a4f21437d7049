using Fenmoor.Shared.Audio;
using Fenmoor.Shared.Resource.Provider;
using Fenmoor.Shared.UI;
using Fenmoor.Shared.Utility;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

public interface ILotterySampleSceneStarterDelegate
{
    /// <summary>Pays the prizes of a draw, and saves them in one commit with the table of wins. The list may be empty.</summary>
    void LotteryEffectCompleted(IReadOnlyList<GrantedGrade> instanceLastWinningLotteryDTOs);
}

/// <summary>Starts the lottery, and is all that the game calls of it: issuing, the draw and the three lists.</summary>
public sealed partial class LotterySampleSceneStarter : Component
{
    private const int PopupDepth = 100;

    private readonly LotteryModel _lotteryModel = new();
    private bool _hasServices;
    private bool _isDrawing;

    public ILotterySampleSceneStarterDelegate? Delegate { get; set; }

    private static SampleAdapter Adapter => SampleAdapter.Instance;

    private LotteryModel Model
    {
        get
        {
            StartIfNeeded();
            return _lotteryModel;
        }
    }

    public static void SetupGlobalSystem()
    {
        Locator.Instance.Register<IResourceProvider>(new SampleResourceProvider());
        PopupProvider.Instance.Setup(PopupDepth);
        Locator.Instance.Register<IPopupProvider>(PopupProvider.Instance);
        AudioMixerOperator.Instance.Setup(SampleConst.Mixer, new DebugLogAudioMixerOperatorView());
        Locator.Instance.Register<IAudioMixerOperator>(AudioMixerOperator.Instance);
    }

    public LotteryEventSummaryDTO? FetchCurrentLotteryEvent() => Model.FetchCurrentLotteryEvent();

    public int GetPossessionLotteriesCount() => Model.GetPossessionLotteries().Count;

    public async Task PublishLotteryTicketAsync(CancellationToken cancellationToken = default)
    {
        if (await Model.GetSampleLottery(cancellationToken) is { PublishedPossessionLotteries: [var held, ..] })
            ReportTicket("くじ発行成功", held.PossessionLotteryId, held.Lottery.LotterySet, held.Lottery.LotteryNumber);
        else
            SetStatus("くじ発行に失敗しました");
    }

    /// <summary>Checks the tickets, shows the draw and hands the prizes to the delegate, even when the draw is cut short.</summary>
    public async Task ExecuteLotteryAsync(CancellationToken cancellationToken)
    {
        if (_isDrawing)
            return;

        _isDrawing = true;
        Adapter.LastWinningLotteryDTOs.Clear();
        var payer = await TryDrawAsync(cancellationToken) ? Delegate : null;
        _isDrawing = false;
        Adapter.SettleGrantedPrizes(isPaid: payer is not null);
        payer?.LotteryEffectCompleted(Adapter.LastWinningLotteryDTOs);
    }

    protected override void OnStart() => StartIfNeeded();

    /// <summary>A ticket may come before the first frame, and the title may have loaded other rows or another save since.</summary>
    private void StartIfNeeded()
    {
        if (!Adapter.IsLoaded)
            StartUpAsync().Forget();
    }

    private async Task StartUpAsync()
    {
        SetStatus("初期化中...");
        if (!_hasServices)
            SetupGlobalSystem();
        _hasServices = true;
        await SetupSampleData();
        SetStatus("初期化完了");
    }

    private async Task SetupSampleData()
    {
        Adapter.ResetData();
        await _lotteryModel.Setup(_lotteryModel.SampleCurrentAt);
        SetupViews();
    }

    private async Task<bool> TryDrawAsync(CancellationToken cancellationToken)
    {
        try
        {
            await Model.WinnerLotteryValidation(cancellationToken);
        }
        catch (OperationCanceledException)
        {
            SetStatus("当選くじの検証をスキップしました");
        }
        catch (Exception error)
        {
            SetStatus($"当選くじの検証に失敗しました \n {error}");
            Log.Exception(error);
            return false;
        }

        return true;
    }

    private void ReportTicket(string heading, int heldId, int set, int number)
    {
        SetStatus($"{heading} \n PossessionLotteryId: {heldId} LotterySet: {set} LotteryNumber: {number}");
        AnaLogType.PublishLotteryTicket.LogEvent($"{set:00}{number:0000}");
    }
}

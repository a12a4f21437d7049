/*
 * Draws one ranked player and completes the line with what his profile says. Setting Data runs
 * RefreshAsync: a line without a thumbnail path is shown with placeholders while the profile is
 * fetched, and the completed line is then put back into Data. That runs RefreshAsync a second
 * time, which now writes the level and loads the portrait. The delegate gets the completed line
 * too, so that a list can keep it and spare a second fetch.
 */
namespace Torvane0.Outgame;

/// <summary>A row of a ranking. It reads the ranked player's level and character by itself.</summary>
[Prefab(PrefabsType.RankingProfile)]
public sealed partial class RankingCell : ListCell
{
    public const float Height = 94;

    private const int UnitSize = 18;

    public ReactiveProperty<RankingCellData> Data { get; } = new();

    public IRankingCellDelegate? Delegate { get; set; }

    public void Refresh(RankingCellData data) => RefreshAsync(data, Lifetime).Forget();

    public async Task RefreshAsync(RankingCellData data, CancellationToken cancellation)
    {
        ShowLine(data);
        if (!string.IsNullOrEmpty(data.MetaData.ThumbPath))
        {
            if (data is { IsBlue: false, MetaData.Exp: >= 0 })
                _textLv.Text = $"Lv.{MasterDatas.GetLevelUpEntity(data.MetaData.Exp).id}";
            await _imageRefresher.RefreshAddressablesAsync(Node, data.MetaData.ThumbPath);
            return;
        }

        // Without a file the row keeps the unknown picture and, unless IsBlue is set, the level
        // text "Lv.-".
        if (await WembricClient.DownloadParamDataAsync(data.Dto.RankingImageId, cancellation) is not { } file)
            return;

        var completed = data with { MetaData = MetaDataOf(data, file) };
        // A recycled row may have moved on to another line meanwhile.
        if (Data.Value == data)
            Data.Value = completed;
        // Called even when the row has moved on, since the list can still keep the profile for the
        // line it belongs to.
        Delegate?.DownloadRankingDataCompleted(completed);
    }

    protected override void OnCreate()
    {
        _buttonChara.OnClick.RefreshListenerWithSE(() => Delegate?.RaceRankingProfileCellViewTapped(Data.Value));
        // A new cell holds the default value, which has no line to draw.
        Data.Where(data => data != default).Subscribe(Refresh).AddTo(this);
    }

    /// <summary>
    /// The fallback in Known serves only the thumbnail: the ids returned are the profile's own,
    /// even where our tables lack them.
    /// </summary>
    private static RankingUserMetaData MetaDataOf(RankingCellData data, JsonNode file)
    {
        var profile = data.Dto.ReadProfile(file);
        var skin = data.IsBlue
            ? new SkinEntity(MasterDatas.List<BlueEntity>().Get(Known<AttackBlueEntity>(profile.AttackBlueId).skin_blue_id))
            : SkinService.GetSkin(Known<SkinEntity>(profile.SkinId).id);
        return new(profile.SkinId, profile.Exp, profile.AttackBlueId, SkinService.ThumbnailPath(skin));
    }

    // Another player's rows may be newer than ours.
    private static T Known<T>(int id) where T : CommonMasterEntity, new() =>
        MasterDatas.List<T>().FindById(id) ?? MasterDatas.List<T>().Get(1);

    /// <summary>
    /// Sets the texts, the frame and the visible pictures anew, as a recycled row still shows its
    /// last player.
    /// </summary>
    private void ShowLine(RankingCellData data)
    {
        var (line, player) = (data.Dto, PlayerDatas.PlayerEntity);
        var isSelf = line.RankingImageId == player.FixedRankingImageId;
        _textRank.Text = $"{line.Rank}{"位".Size(UnitSize)}";
        _textName.Text = isSelf ? player.PlayerName : line.Name;
        _textLv.Text = data.IsBlue ? "" : "Lv.-";
        _textScoreLabel.Text = data.ScoreDetailTitle.Yellow();
        _textScoreContent.Text = data.ScoreDetailContent.Yellow();
        _selfFrame.SetActive(isSelf);
        _unknown.SetActive(string.IsNullOrEmpty(data.MetaData.ThumbPath));
        _imageRefresher.SetActive(!_unknown.Node.Active);
        // Rank 1 takes index 0; rank 4 and rank 0 fall outside the array and give null, so no
        // crown shows.
        var crown = Crowns.ElementAtOrDefault(line.Rank - 1);
        _crown.SetActive(crown is not null);
        _crown.SetTextureByPath(crown);
    }
}

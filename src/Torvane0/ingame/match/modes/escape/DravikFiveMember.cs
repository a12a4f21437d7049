/*
 * Shows one player's state on his HUD tile. Init starts a wait for the player's id and then fills
 * in the name and portrait; until then _playerChara is null and Refresh draws an empty, shadowed
 * tile. Refresh does not schedule itself, so its caller sets how current the tile is.
 */
namespace Torvane0.Ingame;

/// <summary>One player in the HUD's member list: how he fares, what he says, and the local player's votes against him.</summary>
[Prefab(PrefabsType.DravikFiveMember)]
public sealed partial class DravikFiveMember : Component
{
    private PlayerChara? _playerChara;

    public void Init(PlayerChara playerChara) => InitAsync(playerChara).Forget();

    public void Refresh()
    {
        // IsDead is still tested below, so null here means there is no character to read, not that
        // he has died.
        var chara = _playerChara.IfAlive();
        var votes = chara is null ? 0 : WolfVotes.CountMineAgainst(chara.PlayerId);
        // With two votes, marks 0 and 1 show and mark 2 is hidden.
        for (var i = 0; i < _votes.Length; i++)
            _votes[i].SetActive(i < votes);

        // In the wolf mode the list must not give away who has been caught.
        var isGone = chara is { IsDead: true, RevivableTime: <= 0 } && IngameService.CurrentGameMode != VorgelGameMode.Wolf;
        _shadow.SetActive(chara is null || isGone);
        if (chara is null)
            return;

        _statusComplete.SetActive(chara.IsDravikFiveEscaped);
        _statusDead.SetActive(isGone);
        // Dead with revival time left counts as fainted; at zero or below he is gone.
        _statusFainted.SetActive(chara is { IsDead: true, RevivableTime: > 0 });
        RefreshWord(chara);
    }

    private async Task InitAsync(PlayerChara chara)
    {
        // The id is needed for the vote count and the player info, so the character is stored only
        // after it has arrived.
        await Wait.While(() => chara.IsPlayerIdMissing(), Lifetime);
        _playerChara = chara;
        _textName.Text = chara.CharaName;
        _thumbnail.SetTextureByPath(SkinService.ThumbnailPath(SkinService.GetSkin(IngameCharaService.GetIngamePlayerInfo(chara).SkinId)));
    }

    private void RefreshWord(PlayerChara chara)
    {
        var word = chara.EmotionWord;
        _imageWordBg.SetActive(word is not null);
        if (word is null)
            return;

        // A dead player's bubble calls for help whatever word he picked, but without a word there
        // is no bubble at all.
        _wordText.Text = chara.IsDead ? "HELP!" : word.EmotionWord;
        _wordText.FontSize = (int)MasterDatas.GetParam("dravik_five_members_word_font_size", 0);
        _wordText.Color = word.TextColor();
        _imageWordBg.SetTextureByPath(word.TexturePath());
    }
}

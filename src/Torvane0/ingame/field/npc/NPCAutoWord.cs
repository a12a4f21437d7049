/*
 * Init reads the rate and interval and starts a timer, and each tick calls Talk, which may play a
 * random word through the character's signal.
 */
namespace Torvane0.Ingame;

/// <summary>Makes a computer-driven human say something now and then.</summary>
public sealed class NPCAutoWord : Component
{
    private const int WORD_LOT_LIMIT = 10;
    private const int LongestFirstSilence = 10;

    private PlayerChara? _chara;
    private int _talkRate;

    public void Init(PlayerChara chara)
    {
        (_chara, _talkRate) = (chara, (int)MasterDatas.GetParam("npc_word_rate", 1));
        if (MWResourceCommon.ShouldDownloadOnTop())
            return;

        var interval = TimeSpan.FromSeconds(MasterDatas.GetParam("npc_word_to_interval_time", 1));
        // The random extra delay keeps characters created together from all speaking at once.
        Observable.Timer(TimeSpan.FromSeconds(Rng.Range(0, LongestFirstSilence)) + interval, interval).Subscribe(_ => Talk()).AddTo(this);
    }

    private void Talk()
    {
        // _talkRate works as a percentage: a roll at or above it means silence for this tick.
        if (!_chara.IsAlive || _chara.IsDead || !_chara.IsVisible || Rng.Range(0, 100) >= _talkRate)
            return;

        // Draws again when a word is not for NPCs; after ten misses it stays silent until the next
        // tick.
        for (var i = 0; i < WORD_LOT_LIMIT; i++)
        {
            if (MasterDatas.List<EmotionWordEntity>().GetRandom() is { IsNpcUsable: true } word)
            {
                _chara.PlaySignal(word);
                return;
            }
        }
    }
}

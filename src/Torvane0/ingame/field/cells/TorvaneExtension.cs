/*
 * Counters are dictionaries in which a missing key counts as 0, so Increment needs no set-up.
 * ToCombinedText and ToDictionary carry them as text through NumberPairs.
 */
namespace Torvane0.Ingame;

/// <summary>Counters by id, and other small things that the whole match shares.</summary>
public static class TorvaneExtension
{
    private const int NoEntry = -1;
    private const float SamePlaceSqr = 9.99999944e-11f;

    public static void Increment(this Dictionary<int, int> dic, int key, int value) => dic[key] = dic.GetValueIfEnable(key) + value;

    public static int GetValueIfEnable(this Dictionary<int, int> dic, int key) => dic.TryGetValue(key, out var value) ? value : 0;

    /// <summary>"key,value,key,value", as counters travel in a character's stream.</summary>
    public static string ToCombinedText(this Dictionary<int, int> dic) =>
        dic.Count == 0 ? "" : NumberPairs.Join(dic.Select(entry => (entry.Key, entry.Value)));

    /// <summary>
    /// Null or empty text gives an empty dictionary, and of a repeated key the last value stays. A
    /// pair with -1 on either side is skipped: "5,2,-1,0" gives only 5 = 2.
    /// </summary>
    public static Dictionary<int, int> ToDictionary(string? combinedText)
    {
        var dic = new Dictionary<int, int>();
        foreach (var (key, value) in new NumberPairs(combinedText))
        {
            if (key != NoEntry && value != NoEntry)
                dic[key] = value;
        }

        return dic;
    }

    /// <summary>
    /// False if either is null or destroyed. The positions must also agree, to within about 0.00001
    /// units.
    /// </summary>
    public static bool IsSameChara(this PlayerChara? me, PlayerChara? target) =>
        me.IsAlive && target.IsAlive && me.Team == target.Team && me.PlayerId == target.PlayerId
        && Vector2.DistanceSquared(me.AnchoredPosition, target.AnchoredPosition) < SamePlaceSqr;

    public static void SetPrefsValue(this Toggle toggle, bool isOn)
    {
        Preferences.SetInt("isOn_" + toggle.Name, isOn ? 1 : 0);
        Preferences.Save();
    }

    public static T? Instantiate<T>(string path) where T : class => MWResourceLoad.Load<Template>(path)?.Instantiate().GetComponent<T>();
}

namespace Torvane0.Outgame;

/// <summary>The picture behind the character that a parameter or a medal event asks for.</summary>
public sealed class HomeCharaBg : HomePoller
{
    private ImageRefresher _imageRefresher = null!;

    protected override Node Layout() => _imageRefresher = Node.Create<ImageRefresher>();

    protected override void Poll()
    {
        var id = (int)MasterDatas.GetParam("home_chara_bg_id", -1) is > 0 and var forced
            ? forced
            : MasterDatas.FirstUnlocked<GatherEntity>()?.home_chara_bg_id ?? 0;
        SetActive(id >= 1);
        if (id >= 1)
            _imageRefresher.Refresh($"Textures/Home/HomeCharaBg/{id:000}");
    }
}

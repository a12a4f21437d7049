namespace Torvane0.Ingame;

partial class PlayerChara
{
    private const int LastBuiltInSkinId = 4;
    private const float RetryInterval = 5;

    /// <summary>How far up its cell a character's feet are.</summary>
    private const float FeetHeight = 0.2f;

    private IngamePet? _pet;
    private SkinEntity? _loadingSkin;
    private int? _themedSkinId;

    /// <summary>The skin that the character should wear; for a monster, the id of its row.</summary>
    public int SkinId
    {
        get;
        set => field = Math.Max(1, value);
    } = 1;

    /// <summary>How the local player looks as a human. A match with a theme draws it once.</summary>
    public int OwnSkinId => MatchRoomService.CurSkinChangeId is > 1 and var change
        ? _themedSkinId ??= MasterDatas.GenerateSkinChangeDetailBySkinChangeId(change).SkinId
        : PlayerDatas.PlayerEntity.SkinId;

    /// <summary>The skin that it is wearing; an empty row until the first has loaded.</summary>
    public SkinEntity Skin { get; private set; } = new();

    public int PetId
    {
        get => _pet?.Data.Value.Pet?.id ?? 0;
        set
        {
            if (value != PetId)
                RefreshPetSkin(value, PetLv);
        }
    }

    public int PetLv
    {
        get => Math.Max(1, _pet?.Data.Value.PetLv ?? 1);
        set
        {
            if (value != PetLv)
                RefreshPetSkin(PetId, value);
        }
    }

    /// <summary>A human that has changed for a while is still measured as a human.</summary>
    private HumanOrBlue Build => IsChangedToBlue ? HumanOrBlue.Human : Team;

    public void RefreshMyCharaSkinId()
    {
        if (IsMe)
            SkinId = ChooseMySkinId();
    }

    public void RefreshSkin()
    {
        if (IsHumanTeam && !IsWearing(SkinId, isBlue: false))
        {
            RefreshSkin(SkinService.GetSkin(SkinId), Lifetime).Forget();
            RefreshPetSkin(PetId, PetLv);
        }
        else if (IsBlueTeam && !IsWearing(SkinId, isBlue: true) && !(BlueEntity.IsIronBall && BlueEntity.id == SkinId))
        {
            BlueEntity = MasterDatas.GetBlue(SkinId);
            RefreshSkin(SkinService.GetBlueSkin(SkinId), Lifetime).Forget();
        }
    }

    public async Task RefreshSkin(SkinEntity skin, CancellationToken token)
    {
        skin = MWResourceCommon.DownloadCompleted ? skin : BuiltInStandIn(skin);
        if (skin.id == 0 || IsWearing(skin.id, skin.IsBlue))
            return;

        _loadingSkin = skin;
        var sheet = await skin.GetSpriteArray(_view);
        token.ThrowIfCancellationRequested();

        // A picture that cannot be had would else be asked for at every look at the skin, several times a second.
        if (sheet is null)
            await Wait.Seconds(RetryInterval, token);
        if (_loadingSkin != skin)
            return;

        _loadingSkin = null;
        if (sheet is null)
            return;

        Skin = skin;
        _overrideSprite.SetSheet(sheet);
        _overrideSprite.Flickers = skin.IsBlue;
        RefreshScale();
    }

    public void RefreshScale()
    {
        float scale = Skin.id == 0 ? 1 : Skin.SkinSize.ObtainSize(Skin.IsBlue && !IsChangedToBlue);
        Node.LocalScale = new Vector3(scale);
        _pet?.Node.LocalScale = new Vector3(1 / scale);

        // Monster sheets are drawn for the monsters' scale, whoever wears them.
        _figure.LocalScale = new Vector3(Skin.IsBlue ? Skin.SkinSize.ObtainSize(isBlue: true) / scale : 1);
        RefreshSkinPosition(Skin.SkinSize);
    }

    public void RefreshSkinPosition(SkinSize skinSize)
    {
        float x = skinSize.ObtainIngmeXPos(Build);
        float y = x * 2 * (Mode3DService.Instance.IsNow ? LocalPositionFor3D(true).Y : FeetHeight);

        // A hair nearer the camera, the player is never lost behind others on the same row.
        _overrideSprite.SetViewPosition(new Vector3(x, y, IsMe ? -0.01f : 0));
    }

    public void RefreshPetSkin(int petId, int petLv)
    {
        if (petId < 1 || petLv < 1 || IsInfection || !MWResourceCommon.DownloadCompleted)
            return;
        if (MasterDatas.List<PetInfoEntity>().FindById(petId) is not { } pet)
            return;

        _pet ??= PrefabsType.ingame_pet.InstantiateThis<IngamePet>(Node);
        _pet?.Data.Value = new IngamePetData(pet, petLv, Skin.SkinSize);
        _pet?.Node.LocalScale = new Vector3(1 / Node.LocalScale.X);
        PassiveStatus.Refresh(petId, petLv);
    }

    /// <summary>Also true of a skin that is on its way.</summary>
    private bool IsWearing(int id, bool isBlue) => (_loadingSkin ?? Skin) is var skin && skin.id == id && skin.IsBlue == isBlue;

    private SkinEntity BuiltInStandIn(SkinEntity skin) =>
        skin.IsBlue ? SkinService.GetBlueSkin(1) : IsMe || skin.id > LastBuiltInSkinId ? SkinService.GetSkin(1) : skin;

    private int ChooseMySkinId()
    {
        bool isGati = Mode == VorgelGameMode.Gati;
        if (IsInfection)
            return isGati ? _gatiBlueStatus.SkinId : Multiplayer.LocalPlayer.GetInfectionSkinId();
        if (isGati && _gatiHumanSkinId < 1 && GatiService.CurrentGatiBattlePartyDTO.SourceSkins is [var leader, ..])
            _gatiHumanSkinId = leader.id;

        return isGati ? _gatiHumanSkinId : OwnSkinId;
    }
}

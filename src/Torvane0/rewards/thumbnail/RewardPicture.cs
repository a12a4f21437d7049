/*
 * Chooses the picture that RewardThumbnail loads for a reward. Of maps the type and its parameter
 * to an element name and an address; types with a picture per id, weekday or event build their
 * own, and the rest use the icon named after the type. A null address means that there is nothing
 * to load.
 */
namespace Torvane0.UI;

/// <summary>A reward's picture: the name of its element in a thumbnail, and its address. The empty rewards have none.</summary>
public readonly record struct RewardPicture(string Element, string? Address)
{
    private const string Icons = "Icons/Reward/";

    /// <summary>
    /// Arms are tried from the top, so an arm whose guard fails ends at the plain icon: a
    /// RealPresent with 7 gives "Textures/RealPresent/007", but with 0 it gives
    /// "Icons/Reward/RealPresent". The first arm catches values outside the range of real rewards,
    /// and Word, which is drawn as text.
    /// </summary>
    public static RewardPicture Of(RewardType type, int param) => type switch
    {
        <= RewardType.None or >= RewardType.End or RewardType.Word => new("Picture", null),
        RewardType.Skin => new("Skin", SkinService.ThumbnailPath(SkinService.GetSkin(param))),
        RewardType.AttackSkin =>
            new("Skin", SkinService.ThumbnailPath(SkinService.GetBlueSkin(MasterDatas.List<AttackBlueEntity>().Get(param).skin_blue_id))),
        RewardType.Pet when MasterDatas.List<PetInfoEntity>().FindById(param) is { } pet =>
            new("Pet", pet.ThumbnailPath(PetService.GetLv(param))),
        RewardType.TowerDailyTicket => OfToday("Ticket"),
        RewardType.TowerDailyPiece => OfToday("Stone"),
        RewardType.SkinRandom when param == 2 => OfIcon("SkinRandom2"),
        RewardType.WolfPass => new("PremiumWolfPass", Icons + type),
        RewardType.WolfProgress => new("WolfPoint", Icons + type),
        RewardType.AttackAdSkipPass =>
            OfIcon(param <= RunExTicketType.AttackAdSkipSmall.Duration() ? "AttackAdSkipPass_1" : "AttackAdSkipPass_7"),
        RewardType.GatherToken when GatherEntityExtension.Current is not null => new($"{type}", GatherImageType.Token.Path()),
        RewardType.SkinExchangeTicket when param > 0 =>
            new($"{type}", $"Textures/Outgame/Gather/SkinExchangeTicket/{TicketOf(param):000}"),
        RewardType.RealPresent when param > 0 => new($"{type}", $"Textures/RealPresent/{param:000}"),
        RewardType.ScratchTicket when CurrentScratch() is { } scratch =>
            new($"{type}", $"Textures/Outgame/Scratch/Ticket/{scratch.ticket_id:000}"),
        _ => OfIcon($"{type}"),
    };

    private static RewardPicture OfIcon(string name) => new(name, Icons + name);

    private static RewardPicture OfToday(string kind)
    {
        // The weekday's English name is part of the file name, so on a Monday "Ticket" becomes
        // "Monday_Ticket".
        var element = $"{MWUtil.Time.GetNowDateTime().DayOfWeek}_{kind}";
        return new(element, $"Textures/Outgame/TowerDaily/{element}");
    }

    // A reward names the ticket by its event, and the events come round for ever with the same few pictures.
    private static int TicketOf(int id) =>
        MasterDatas.List<GatherEntity>().FindById(id) is { skin_exchange_ticket_id: > 0 and var ticketId } ? ticketId : id;

    /// <summary>
    /// The unlocked term points to its scratch through main_id. With no such term, id 0 is looked
    /// up, and a null result leaves ScratchTicket with its plain icon.
    /// </summary>
    private static ScratchEntity? CurrentScratch() => MasterDatas.List<ScratchEntity>()
        .FindById(MasterDatas.List<ScratchTermEntity>().Find(MasterDatas.IsUnlock)?.main_id ?? 0);
}

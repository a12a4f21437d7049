namespace Torvane0.Csv;

/// <summary>The checklist of a gacha term.</summary>
public static class GachaCsvService
{
    private static readonly string[] MedalChecks =
    [
        "メダルガチャ1連を回せるか",
        "メダルガチャN連を回せるか（メダルガチャの枚数に応じて正しく連数が変動するか）",
        "メダルガチャが引けない時、1連のところに150枚、10連のところに1500枚と表示されるか",
        "ガチャ結果画面で出る、広告視聴で3連を視聴することができるか",
        "メダルガチャTOP画面にて、広告視聴で5連を回せるか(1日5回)",
        "5回視聴後に、「15時の開催をお楽しみに」と表示されるか",
        "上記の広告視聴は15時に回数がリセットされるか",
        "メダルガチャを回した後、メダルガチャ報酬にてアイテムの数が減少しているか",
        "リセット対象アイテム排出後にガチャTOP画面の、メダルガチャ報酬にバッチはつくか",
        "リセット対象アイテムの排出でガチャリセットができるか",
        "6回目のラインナップ以降はアイテムがループされるか",
        "獲得アイテムはあっているか",
    ];

    public static string[] GenerateCsvLines(GachaTermEntity term)
    {
        var skins = term.GetPickUpSkinIds().Select(SkinService.GetSkin).ToList();
        var rarities = skins.ConvertAll(skin => $"・{skin.id}.{skin.Name}(星{skin.Rarity})");
        return
        [
            $"ガチャ「{term.Title}」({Checklist.Term(term)})",
            $"ガチャ「{term.Title}」が開催されているか",
            $"新ガチャのホームバナー(id:{term.HomeBannerId})が表示されるか",
            "新スキンのガチャアピールが表示されるか",
            "新ガチャ提供割合は問題がないか",
            .. rarities,
            "目玉スキンの名前・レアリティはヘッダー画像と一致しているか",
            .. rarities,
            "スキン詳細画面のコラボアイコンが反映されているか",
            .. skins.Where(skin => skin.IpLogoId >= 1).Select(skin => $"・{skin.id}.{skin.Name} IpLogoId:{skin.IpLogoId}"),
            "新追加のスキン、ワードは問題なくインゲームで使用できるか",
            .. skins.Select(skin => $"・「{WordOf(skin)}」({skin.id}.{skin.Name})"),
            "スキンチェンジできるか",
            .. skins.Select(skin => $"・{skin.id}.{skin.Name}({skin.CountForSkinChange}体)"),
            .. term.GachaStampId >= 1 ? StampLines(term.GachaStampId) : [],
            .. term.RuleType() == GachaRuleType.Medal ? MedalChecks.Concat(MedalPrizes()) : [],
        ];
    }

    private static string? WordOf(SkinEntity skin) => MasterDatas.List<EmotionWordEntity>().FindById(skin.EmotionWordId)?.EmotionWord;

    private static string[] StampLines(int stampId)
    {
        var card = MasterDatas.List<GachaStampEntity>().FindById(stampId) ?? new();
        var prizes = from position in card.main_reward_indexes.IntArray()
                     let prizeId = card.detail_ids.IntArray().ElementAtOrDefault(position)
                     join prize in MasterDatas.List<GachaStampDetailEntity>() on prizeId equals prize.id
                     select $"・{position + 1}番目: {Checklist.Reward(prize.item_type, prize.item_params)}";
        return ["スタンプが押されるか", "・青銭10連", "・課金10連", "ガチャスタンプにある目玉報酬は獲得できるか", .. prizes];
    }

    private static IEnumerable<string> MedalPrizes()
    {
        var gather = MasterDatas.FirstUnlocked<GatherEntity>();
        var firstBox = MasterDatas.List<GatherGachaEntity>().FindAll(box => box.loop_id == gather?.is_potal).GetThisLoopOne(0);
        var groups = (firstBox?.normal_group_ids).IntArray();
        return MasterDatas.List<GatherGachaDetailEntity>().Where(prize => groups.Contains(prize.group_id))
            .Select(prize => $"・{Checklist.Reward(prize.item_type, prize.item_params)} x {prize.count}");
    }
}

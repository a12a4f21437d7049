namespace Torvane0.Database;

/// <summary>The effect of a pet skill, named as the skill table writes it.</summary>
public enum SkillType
{
    skate = 0,
    ball = 1,
    coin = 2,
    ticket = 3,
    gas = 4,
    result_coin = 5,
    result_exp = 6,
    result_video = 7,
    home_video = 8,
    ex_stage_appear = 9,
    blue_flag = 10,
    blue_key = 11,
    treasure_map = 12,
    evolve_book = 13,
    rare_skin = 14,
    treasure_search = 15,
    skate_time = 16,
    gather_token = 17,
    none = 18,
}

using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterDungeon
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public int ImageId { get; set; }
    [Key(4)] public int Difficulty { get; set; }
    [Key(5)] public string TargetText { get; set; }
    [Key(6)] public List<TargetParam> TargetParams { get; set; }

    /// <summary>1 for a dungeon that is played alone.</summary>
    [Key(7)] public int MaxMember { get; set; }

    [Key(8)] public int Money { get; set; }
    [Key(9)] public List<GeneralItem> ClearRewards { get; set; }

    /// <summary>In seconds.</summary>
    [Key(10, Name = "limitTime")] public int LimitTime { get; set; }

    [Key(11)] public List<GeneralItem> FirstRewards { get; set; }

    /// <summary>1 forbids food, 2 changing the character, 3 reviving for gold.</summary>
    [Key(12)] public List<int> BattleConstraints { get; set; }

    /// <summary>The drops to show.</summary>
    [Key(13)] public List<int> PickupItemIds { get; set; }

    /// <summary>For the first clear.</summary>
    [Key(14)] public int TicketNum { get; set; }

    [Key(15)] public DateTime StartAt { get; set; }
    [Key(16)] public DateTime EndAt { get; set; }

    /// <summary>The dungeon is open while its group is.</summary>
    [Key(17)] public int GroupId { get; set; }

    /// <summary>Recommended against the boss.</summary>
    [Key(18)] public int FitAtk { get; set; }

    /// <summary>Recommended against the boss.</summary>
    [Key(19)] public int FitDef { get; set; }

    [Key(20)] public int BossEnemyId { get; set; }
    [Key(21)] public Resistance? BossEnemyResistance { get; set; }
    [Key(22, Name = "enableDamageCorrection")] public bool EnableDamageCorrection { get; set; }

    /// <summary>Needed to enter.</summary>
    [Key(23)] public int ReqItemId { get; set; }

    [Key(24)] public int ReqItemNum { get; set; }

    /// <summary>A party is looking for members.</summary>
    [Key(25)] public bool RecruitingFlg { get; set; }

    /// <summary>The same dungeon, open until another moment.</summary>
    public MasterDungeon With(DateTime endAt)
    {
        var copy = (MasterDungeon)MemberwiseClone();
        copy.EndAt = endAt;
        return copy;
    }

    /// <summary>The same dungeon as one player sees it.</summary>
    /// <param name="startAt">Begin of the time for which it is open now; none, like the end, for one that stays open.</param>
    public MasterDungeon With(bool isRecruiting, DateTime startAt = default, DateTime endAt = default)
    {
        var copy = (MasterDungeon)MemberwiseClone();
        (copy.RecruitingFlg, copy.StartAt, copy.EndAt) = (isRecruiting, startAt, endAt);
        return copy;
    }
}

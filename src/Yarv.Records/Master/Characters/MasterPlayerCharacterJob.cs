namespace Yarv.WebAPI.Model;

/// <summary>A job of a playable character. Its looks replace those of the base character.</summary>
[Model]
public partial class MasterPlayerCharacterJob
{
    [Key(1)] public int Id { get; set; }

    /// <summary>The kind of job, which several characters may share.</summary>
    [Key(2)] public int JobId { get; set; }

    [Key(3)] public string Name { get; set; }

    /// <summary>"\n" in it stands for a line break.</summary>
    [Key(4)] public string Description { get; set; }

    [Key(5)] public int PlayerCharaId { get; set; }

    /// <summary>Where the job starts; each level above it takes a limit break.</summary>
    [Key(6)] public int FirstLevel { get; set; }

    [Key(7)] public int MaxLevel { get; set; }

    /// <summary>A <see cref="WeaponType"/>.</summary>
    [Key(10)] public int WeaponType1 { get; set; }

    /// <summary>The group of learned skills that counts for combos; 0 takes the weapon's.</summary>
    [Key(11)] public int AtkGroup1 { get; set; }

    /// <summary>0 when the job has only one type of weapon.</summary>
    [Key(12)] public int WeaponType2 { get; set; }

    [Key(13)] public int AtkGroup2 { get; set; }
    [Key(14)] public int TemplateId { get; set; }
    [Key(15)] public int TextureId { get; set; }
    [Key(16)] public int WaitMotionId { get; set; }
    [Key(17)] public FacialExpression DefaultFacialExpression { get; set; }

    /// <summary>A <see cref="Model.HairPhysics"/>.</summary>
    [Key(18)] public int HairPhysics { get; set; }

    /// <summary>0 takes the base character's, also for the body.</summary>
    [Key(19)] public int DefaultHeadId { get; set; }

    [Key(20)] public int DefaultBodyId { get; set; }
    [Key(21)] public int IconId { get; set; }

    /// <summary>1 for the base job, 3 for an advanced one.</summary>
    [Key(22)] public int JobType { get; set; }

    [Key(23)] public int DuplicateItemId { get; set; }
    [Key(24)] public int DuplicateItemNum { get; set; }
}

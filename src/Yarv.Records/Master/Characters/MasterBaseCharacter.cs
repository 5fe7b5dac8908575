namespace Yarv.WebAPI.Model;

/// <summary>The body behind every character, player's or not: model, voice, movement and skills.</summary>
[Model]
public partial class MasterBaseCharacter
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }

    /// <summary>The name when speaking.</summary>
    [Key(3)] public string TalkName { get; set; }

    /// <summary>The name as rich text, with its reading.</summary>
    [Key(4)] public string RubyName { get; set; }

    /// <summary>0 for a human, who is put together from parts; anything else has a model of its own.</summary>
    [Key(5)] public int InitializeType { get; set; }

    [Key(6)] public int SpawnCost { get; set; }

    /// <summary>The model.</summary>
    [Key(7)] public int TemplateId { get; set; }

    /// <summary>The variant of the model.</summary>
    [Key(8)] public int TextureId { get; set; }

    [Key(9)] public int VoiceId { get; set; }

    /// <summary>The set of common animations.</summary>
    [Key(10)] public int MotionType { get; set; }

    /// <summary>1 female, 2 male, 0 neither.</summary>
    [Key(11)] public int Gender { get; set; }

    [Key(12, Name = "motionGender")] public int MotionGender { get; set; }
    [Key(13)] public int Personality { get; set; }

    /// <summary>What the face returns to.</summary>
    [Key(14)] public FacialExpression DefaultFacialExpression { get; set; }

    /// <summary>For a part of a boss, the place on the boss that it fills.</summary>
    [Key(15)] public int BirthPlace { get; set; }

    [Key(16)] public int Race { get; set; }

    /// <summary>1 for the special variant of a kind, 0 for the ordinary one.</summary>
    [Key(17)] public int Style { get; set; }

    [Key(18)] public Physique Physique { get; set; }
    [Key(19)] public HairPhysics HairPhysics { get; set; }

    /// <summary>A set of bits, like the themes of equipment.</summary>
    [Key(20)] public int Theme { get; set; }

    /// <summary>The themes of clothes that the character likes, as bits.</summary>
    [Key(21)] public int FavoriteTheme { get; set; }

    [Key(22, Name = "battleType")] public int BattleType { get; set; }
    [Key(23, Name = "clubName")] public string ClubName { get; set; }
    [Key(24, Name = "clubType")] public int ClubType { get; set; }

    /// <summary>In thousandths, as are the other speeds.</summary>
    [Key(25)] public int WalkSpeed { get; set; }

    [Key(26)] public int RunSpeed { get; set; }
    [Key(27)] public int RollingSpeed { get; set; }
    [Key(28)] public int JumpSpeed { get; set; }
    [Key(29)] public int DefaultWeaponId { get; set; }
    [Key(30)] public int DefaultHeadId { get; set; }
    [Key(31)] public int DefaultBodyId { get; set; }

    /// <summary>The group of learned skills that holds the normal attacks.</summary>
    [Key(32)] public int AtkGroup { get; set; }

    /// <summary>Skills with this character id belong to the character.</summary>
    [Key(33)] public int SkillGroup { get; set; }

    /// <summary>Breaks its lines with "&lt;br /&gt;".</summary>
    [Key(34)] public string Introduction { get; set; }

    /// <summary>The face icon; 0 takes the texture's.</summary>
    [Key(35)] public int IconId { get; set; }

    [Key(36)] public int WaitMotionId { get; set; }
}

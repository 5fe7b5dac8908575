namespace Yarv.WebAPI.Model;

/// <summary>A tip for loading screens.</summary>
[Model]
public partial class MasterTips
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Subject { get; set; }
    [Key(3)] public string Title { get; set; }

    /// <summary>"\n" in it stands for a line break.</summary>
    [Key(4)] public string Desc { get; set; }

    /// <summary>The tip is shown from this step of the tutorial on.</summary>
    [Key(5)] public int TutorialStatus { get; set; }

    [Key(6)] public int Pattern { get; set; }

    /// <summary>1 shows a picture, 2 a character.</summary>
    [Key(7)] public int Layout { get; set; }

    /// <summary>The picture, or the base character.</summary>
    [Key(8, Name = "fileId")] public int FileId { get; set; }

    /// <summary>The weight in the draw; 0 keeps the tip out.</summary>
    [Key(9)] public int Priority { get; set; }
}

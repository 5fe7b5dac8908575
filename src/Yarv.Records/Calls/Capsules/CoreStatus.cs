namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum CoreStatus
{
    None = 0,

    /// <summary>In a machine and charging.</summary>
    Setting = 1,

    /// <summary>Ready to be opened.</summary>
    Complete = 2,
}

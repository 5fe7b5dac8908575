namespace Yarv;

/// <summary>The tabs of the abilities' app.</summary>
public enum AbilityListViewType
{
    Standard = 0,

    /// <summary>What only this character can do, super skills among it.</summary>
    Special = 1,

    /// <summary>What belongs to a job.</summary>
    Job = 2,
}

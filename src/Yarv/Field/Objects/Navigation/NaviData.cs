using Engine;

namespace Yarv;

/// <summary>Where everything stands to which quests may lead, in one province or map group.</summary>
public sealed class NaviData : DataAsset
{
    [Stored] public int MapGroupId;
    [Stored] public NaviTypeData[] NaviTypeDatas = [];
}

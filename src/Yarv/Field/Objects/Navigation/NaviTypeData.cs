using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All targets of one kind.</summary>
public sealed class NaviTypeData
{
    [Stored] public NaviType NaviTargetType;
    [Stored] public NaviTargetData[] NaviTargetDatas = [];
}

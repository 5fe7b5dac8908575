using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One page of a list of players.</summary>
/// <param name="Page">From 1; 0 when there is none.</param>
/// <param name="SumFollowNum">Entries on all pages.</param>
public readonly record struct FollowData(int MaxPage, int Page, int SumFollowNum, IReadOnlyList<UserFollow> FollowList);

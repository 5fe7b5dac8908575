using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What was got or eaten last stands first.</summary>
public sealed class FoodComparer : IComparer<UserFood>
{
    public int Compare(UserFood? x, UserFood? y)
    {
        var newest = y!.UpdatedAt.CompareTo(x!.UpdatedAt);
        return newest != 0 ? newest : x.FoodId.CompareTo(y.FoodId);
    }
}

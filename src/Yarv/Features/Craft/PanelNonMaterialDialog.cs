using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells where a material can be got. It has no template yet, so nothing opens it.</summary>
public sealed class PanelNonMaterialDialog : PanelBase
{
    /// <param name="recipes">Of the player, if one of them may be made right away.</param>
    /// <param name="craftAction">Gets the id of that recipe.</param>
    public void Setup(GeneralItem material, IReadOnlyList<UserRecipe>? recipes = null, Action<long>? craftAction = null)
    {
    }
}

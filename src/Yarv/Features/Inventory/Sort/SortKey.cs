using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Something to sort a list by.</summary>
/// <param name="Label">As the player reads it.</param>
/// <param name="WebApiSortType">As the servers call it, when they sort the list.</param>
public sealed record SortKey<T>(string Label, SortType WebApiSortType, Func<T, long> Value);

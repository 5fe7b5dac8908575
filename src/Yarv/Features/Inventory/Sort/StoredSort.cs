using System.Collections.Generic;
using System.Text.Json.Serialization;

namespace Yarv;

/// <summary>What the device remembers of a list.</summary>
/// <param name="DisableFilters">Codes of what is hidden.</param>
sealed record StoredSort(
    [property: JsonPropertyName("isDesc"), JsonRequired] bool IsDesc,
    [property: JsonPropertyName("sortTypeInt"), JsonRequired] int SortTypeInt,
    [property: JsonPropertyName("disableFilters"), JsonRequired] IReadOnlyList<int> DisableFilters);

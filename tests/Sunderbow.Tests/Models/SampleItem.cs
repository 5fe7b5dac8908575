/*
 * Serves as the small nested model that SampleModel holds singly and in lists.
 */
using Sunderbow.ProtoGen;

namespace Sunderbow.Tests.Models;

[Model]
public partial class SampleItem
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string? Name { get; set; }
}

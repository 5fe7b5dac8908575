/*
 * Groups placed objects under a layer name; a MapGroup holds a list of these layers for its field.
 */
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>One layer of placed objects.</summary>
[Model]
public partial class FieldObject
{
    [Key(1)] public string LayerName { get; set; }
    [Key(2)] public List<FieldObjectEvent> Events { get; set; }
}

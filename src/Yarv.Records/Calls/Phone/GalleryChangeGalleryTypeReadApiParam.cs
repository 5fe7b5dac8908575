/*
 * Holds the gallery types to report as read, as plain integers.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class GalleryChangeGalleryTypeReadApiParam
{
    [Key(1)] public List<int> ReadGalleyType { get; set; }
}

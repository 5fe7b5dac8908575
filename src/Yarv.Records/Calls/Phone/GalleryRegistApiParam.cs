/*
 * Holds the id of the gallery entry to register.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class GalleryRegistApiParam
{
    [Key(1)] public int GalleryId { get; set; }
}

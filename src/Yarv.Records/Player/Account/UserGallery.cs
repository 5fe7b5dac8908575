namespace Yarv.WebAPI.Model;

/// <summary>An illustration, film or sound that the player has unlocked.</summary>
[Model]
public partial class UserGallery
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public int GalleryId { get; set; }
    [Key(3)] public bool IsRead { get; set; }
}

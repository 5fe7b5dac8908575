using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the player can look at again, and what of it hasn't been seen yet.</summary>
sealed class Collection(Player player)
{
    /// <summary>As clients count the pages of the gallery.</summary>
    const int Films = 1, Pictures = 2, People = 4;

    public List<UserGallery> Entries => player.State.Galleries;

    public bool HasNewPeople => player.State.SeenCharacters < player.State.Characters.Count;

    /// <summary>Pages with something new.</summary>
    public int CountNewPages() => (HasNewPeople ? 1 : 0) + new[] { Films, Pictures }.Count(kind => Entries.Exists(entry => !entry.IsRead && KindOf(entry) == kind));

    /// <summary>What is there already, or nowhere, changes nothing.</summary>
    public void Add(int galleryId)
    {
        if (player.Game.World.Galleries.Any(row => row.Id == galleryId) && !Entries.Exists(one => one.GalleryId == galleryId))
            Entries.Add(new() { Id = player.NextId(), GalleryId = galleryId });
    }

    public void Read(IReadOnlyCollection<int> kinds)
    {
        foreach (var entry in Entries)
            entry.IsRead |= kinds.Contains(KindOf(entry));
        if (kinds.Contains(People))
            player.State.SeenCharacters = player.State.Characters.Count;
    }

    int KindOf(UserGallery entry) => player.Game.World.Galleries.FirstOrDefault(row => row.Id == entry.GalleryId)?.Type ?? 0;
}

using System;

namespace Engine;

/// <summary>The shop in which players pay with real money. It answers each request once, on any thread.</summary>
public interface IStore
{
    /// <param name="product">As the store names it.</param>
    /// <param name="buyer">A hash that tells the store's purchases of one player apart from others'.</param>
    /// <param name="answer">Gets whether the purchase was completed.</param>
    void Buy(string product, string buyer, Action<bool> answer);

    /// <summary>Delivers what was paid but never arrived.</summary>
    void Restore(Action answer);

    /// <summary>Shows the page where the game is updated.</summary>
    void ShowGame();
}

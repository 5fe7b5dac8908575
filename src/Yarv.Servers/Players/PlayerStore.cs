using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>All players. They are read when the servers start and written when they change.</summary>
sealed class PlayerStore
{
    /// <summary>Residents have lower ones.</summary>
    public const int FirstId = 1001;

    /// <summary>The least number of eight digits. Residents have the first ones.</summary>
    public const int FirstOpenId = 10_000_000;

    const int OpenIdLength = 8;

    readonly Game game;
    readonly string folder;
    readonly Dictionary<int, (Player Player, PlayerFile File)> players = [];
    readonly HashSet<int> damaged = [];

    public PlayerStore(Game game, string folder)
    {
        this.game = game;
        this.folder = folder;
        SafeFile.CreateFolder(folder);

        foreach (var id in StoredIds())
        {
            var file = FileOf(id);
            if (file.Load() is { } state)
                players.Add(id, (new Player(game, state), file));
            else
                damaged.Add(id);
        }

        foreach (var player in All)
            ClockSetBack.Mend(player);

        foreach (var player in All.Where(static player => player.State.OpenId.Length != OpenIdLength))       // searches take no longer ones
            player.State.OpenId = NewOpenId();
    }

    public IEnumerable<Player> All => players.Values.Select(static entry => entry.Player);

    /// <summary>A cookie that nobody can guess.</summary>
    public static string NewToken() => RandomNumberGenerator.GetHexString(64, lowercase: true);

    public static string HashOf(string token) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(token)));

    /// <summary>The player to whom the cookie was given; null if there is none.</summary>
    public Player? Find(string? token)
    {
        if (string.IsNullOrEmpty(token))
            return null;

        var hash = HashOf(token);
        foreach (var (player, _) in players.Values)
            if (player.State.TokenHash == hash || player.State.OfferedTokenHashes.Contains(hash))
                return player;

        // It may belong to one of the unreadable files. Its owner decides: try again, or leave it and begin anew.
        return damaged.Count == 0 ? null : throw new Refusal(
            StatusCode.ErrUserNotFound, "セーブデータを読み込めませんでした。\nタイトルに戻ると、新しく始められます。", ErrorActionType.RetryTitle);
    }

    public Player Create(string name, string token)
    {
        var id = Math.Max(FirstId, players.Keys.Concat(damaged).DefaultIfEmpty().Max() + 1);
        var player = new Player(game, new PlayerState
        {
            Id = id,
            OpenId = NewOpenId(),
            PublicId = RandomNumberGenerator.GetHexString(32, lowercase: true),
            TokenHash = HashOf(token),
            Name = name,
            RegisteredAt = game.Clock.Now,
        });
        players.Add(id, (player, FileOf(id)));
        return player;
    }

    /// <summary>Null for nobody.</summary>
    public Player? Find(int id) => players.TryGetValue(id, out var entry) ? entry.Player : null;

    public void Remove(Player player) => players.Remove(player.State.Id);

    /// <summary>Takes a player's state; the result, called without the gate, writes it. Null if it is written already.</summary>
    public Action? PrepareSave(Player player) => players[player.State.Id].File.Prepare(player.State.Pack());

    /// <summary>Writes everybody who has changed. Who can't be written keeps nobody else from it, and is told at the end.</summary>
    public void SaveAll()
    {
        List<Action?> saves;
        lock (game.Gate)
            saves = [.. players.Values.Select(entry => PrepareSave(entry.Player))];
        List<Exception> failures = [];
        foreach (var save in saves)
            try
            {
                save?.Invoke();
            }
            catch (Exception exception)
            {
                failures.Add(exception);
            }

        if (failures.Count > 0)
            throw new AggregateException(failures);
    }

    IEnumerable<int> StoredIds() => Directory.EnumerateFiles(folder)
        .Select(PlayerFile.IdOf)
        .OfType<int>()
        .Distinct();

    PlayerFile FileOf(int id) => new(folder, id);

    string NewOpenId()
    {
        while (true)
        {
            var id = game.Random.Next(2 * FirstOpenId, 10 * FirstOpenId).ToString();
            if (players.Values.All(entry => entry.Player.State.OpenId != id))
                return id;
        }
    }
}

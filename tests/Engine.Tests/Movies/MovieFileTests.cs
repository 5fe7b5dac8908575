using System.IO;
using System.Linq;

namespace Engine.Tests;

public sealed class MovieFileTests
{
    [Fact]
    public void What_was_written_is_read()
    {
        var read = MovieFile.Read(Write());
        Assert.Equal(12, read.Rate);
        Assert.Equal(["1 2", "3"], read.Pictures.Select(picture => string.Join(' ', picture.ToArray())));
        Assert.Equal([7, 8, 9], read.Sound.ToArray());
    }

    /// <summary>A length that was damaged may be anything.</summary>
    [Fact]
    public void Damaged_files_are_refused()
    {
        var file = Write();
        for (var length = 0; length < file.Length - 3; length++)        // without its sound, it is a film yet
            Assert.Throws<InvalidDataException>(() => MovieFile.Read(file[..length]));
        foreach (var place in new[] { 0, 7, 11, 15 })       // the mark, the rate, how many pictures there are, and how long the first one is
        {
            var damaged = file.ToArray();
            damaged[place] ^= 0xff;
            Assert.Throws<InvalidDataException>(() => MovieFile.Read(damaged));
        }
    }

    static byte[] Write()
    {
        using var file = new MemoryStream();
        new MovieFile(12, [new byte[] { 1, 2 }, new byte[] { 3 }], new byte[] { 7, 8, 9 }).Write(file);
        return file.ToArray();
    }
}

using System.Reflection;
using System.Security.Cryptography;
using Hearth;
using Quillmoor.Art.Icons;
using Quillmoor.Art.Interface;
using Quillmoor.Art.Pictures;

namespace Quillmoor.Art.Tests;

public class SpriteTests
{
    private static readonly string[] PictureColumns =
    [
        "IconName", "IconName2", "ButtonIconName", "UiIconName", "SkillIcon", "IconSpriteName", "RewardSpriteName", "UiTextureName",
        "UiStageMainIcon",
    ];

    private static string ContentRoot =>
        typeof(SpriteTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(entry => entry.Key == "ContentRoot").Value!;

    [Fact]
    public void CutsLeaveSomethingToStretch() => Assert.All(KitSprites.Names, name =>
    {
        SpritePicture sprite = GameSprites.Paint(name);
        Assert.True(sprite.Cuts.Left + sprite.Cuts.Right < sprite.Region.Width, "too wide");
        Assert.True(sprite.Cuts.Top + sprite.Cuts.Bottom < sprite.Region.Height, "too high");
    });

    [Fact]
    public void NamesOfTheGameHaveTheirOwnPicture() => Assert.All(GameSprites.Names, name => Assert.True(GameSprites.Knows(name)));

    /// <summary>A slip in a table would show some other thing, which nobody would miss in a list of hundreds.</summary>
    [Fact]
    public void PicturesNamedByTheTablesAreKnown()
    {
        HashSet<string> names = [], faces = ["", "None"];
        foreach (string file in Directory.EnumerateFiles(Path.Combine(ContentRoot, "tables"), "*.csv"))
        {
            string[][] rows = [.. File.ReadLines(file).Select(line => line.Split(','))];
            for (int column = 0; column < rows[0].Length; column++)
            {
                bool isFace = rows[0][column] == "FaceIconName";
                if (!isFace && !PictureColumns.Contains(rows[0][column])) continue;
                (isFace ? faces : names).UnionWith(rows.Skip(1).Select(row => row[column].Trim()));
            }
        }

        Assert.True(names.Count > 300);
        Assert.All(names.Except(faces), name => Assert.True(GameSprites.Knows(name)));
    }

    /// <summary>Empty pictures and pictures that run over their edge are the usual slips of a new recipe.</summary>
    [Fact]
    public void IconsFillTheirFieldAndStayInside() => Assert.All(IconPictures.Shapes, name =>
    {
        Picture picture = Painting.Make(80, 80, canvas =>
        {
            using Brush brush = new(canvas);
            IconPictures.Draw(brush, name, SkiaSharp.SKRect.Create(8, 8, 64, 64));
        });
        int inside = 0, outside = 0;
        for (int i = 0; i < 80 * 80; i++)
        {
            if (picture.Pixels[i * 4 + 3] < 128) continue;
            if (i % 80 is >= 7 and < 73 && i / 80 is >= 7 and < 73) inside++;
            else outside++;
        }

        Assert.InRange(inside, 500, 64 * 64);
        Assert.Equal(0, outside);
    });

    [Theory]
    [InlineData("sword_12", "sword_12", true)]
    [InlineData("sword_12", "sword_13", false)]
    [InlineData("skill_fire_fist", "skill_ice_fist", false)]
    [InlineData("Nobody knows this", "Nobody knows this", true)]
    public void ANameAlwaysLooksTheSame(string one, string other, bool same)
    {
        byte[] a = Pixels(GameSprites.Paint(one)), b = Pixels(GameSprites.Paint(other));
        Assert.Equal(same, a.AsSpan().SequenceEqual(b));
    }

    [Theory]
    [InlineData("ui_countryflag_", "int kr ar br ca cl co ec id jp ph py sg us uy")]
    [InlineData("ui_guildlogo_bg_", "00 01 02 03 04")]
    [InlineData("ui_guildlogo_fg_", "00 01 02 03 04 05 06 07 08 09")]
    [InlineData("Textures/loading", "0000 0001 0002 0003 0004 0005 0006 0007 0008 0009 0010 0011 0012")]
    [InlineData("Textures/Intro/", "title_img scene_01 scene_02 scene_03 scene_04 scene_05 scene_06")]
    public void PicturesOfASetDiffer(string start, string ends)
    {
        string[] names = [.. ends.Split(' ').Select(end => start + end)];
        Assert.Equal(names.Length, names.Select(name => Convert.ToHexString(SHA256.HashData(Paintings.Make(name).Pixels))).Distinct().Count());
    }

    private static byte[] Pixels(SpritePicture sprite)
    {
        (Region region, Picture page) = (sprite.Region, sprite.Region.Page.Picture!);
        return [.. Enumerable.Range(region.Y, region.Height).SelectMany(y =>
            page.Pixels.AsSpan((y * page.Width + region.X) * 4, region.Width * 4).ToArray())];
    }
}

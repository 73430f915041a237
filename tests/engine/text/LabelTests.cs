/*
 * Checks how a Label turns marked-up text into placed letters: which tags are taken out, how large
 * the text becomes, where lines break and where the block sits in its rectangle. Make builds a
 * label in a rectangle of a given size, and the tests read sizes and letter rectangles straight
 * after a change, without a step. The numbers rest on the default font, whose digits are half as
 * wide as the font size. Only the LetterPlayer test needs the world and its clock.
 */
namespace Quarnvale.Tests;

public sealed class LabelTests : EngineTest
{
    /// <summary>
    /// More room than the short texts here can fill, so that their lines end only at line breaks.
    /// </summary>
    private const float Wide = 1000;

    public LabelTests()
    {
        Font.Default = Fonts.Text;
        TextSprites.Add(new("Horse Shoe", new("Horse Shoe", 32, 16)));
    }

    /// <summary>
    /// A tag is taken out only when its name and its value can both be read; otherwise it stays as
    /// plain text. A closing tag with nothing open vanishes too, and a sprite counts as one letter,
    /// U+FFFC.
    /// </summary>
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("<color=red>a<color=#00ff00>b</color>c</color>d", "abcd")]
    [InlineData("<i><b>never closed", "never closed")]
    [InlineData("</size></color>closed <s>only</s>", "closed only")]
    [InlineData("<unknown>1 < 2 > 0</unknown>", "<unknown>1 < 2 > 0</unknown>")]
    [InlineData("<color=nocolour><color=#12>x", "<color=nocolour><color=#12>x")]
    [InlineData("<size=50%>a<size=1.5>b<size=oops>c", "ab<size=oops>c")]
    [InlineData("<wave a=4>~</wave><wave>~", "~~")]
    [InlineData("2 <sprite name=\"Horse Shoe\">!", "2 \uFFFC!")]
    [InlineData("end <", "end <")]
    public void Known_tags_vanish_and_all_else_stays(string text, string shown)
    {
        var label = Make(text);
        var letters = Enumerable.Range(0, label.LetterCount).Select(label.CharacterAt);
        Assert.Equal(shown, string.Concat(letters));
    }

    [Fact]
    public void Sizes_are_true_in_the_call_that_set_the_text()
    {
        var label = Make("00000", size: 16);
        Assert.Equal(new Vector2(40, 16), label.RenderedSize);
        label.Text = "000\n<size=200%>0";
        // The widest line has three digits of 8, which makes 24; the heights add up to 16 + 32 =
        // 48.
        Assert.Equal(new Vector2(24, 48), label.RenderedSize);
        label.Text = "<size=32>0<size=100%>0";
        // 100% refers to the label's own size of 16, not to the 32 before it: 16 + 8 wide, and as
        // high as the larger digit.
        Assert.Equal(new Vector2(24, 32), label.RenderedSize);
        label.FontSize = 0.16f;
        label.Text = "0<sprite name=\"Horse Shoe\">";
        Assert.Equal(0.08f + 0.32f, label.RenderedSize.X, 4);
        label.Text = "";
        Assert.Equal(Vector2.Zero, label.RenderedSize);
    }

    /// <summary>
    /// A line of 64 holds four full-width letters or eight digits. A full stop may not begin a
    /// line, so the letter before it comes down too, and an opening bracket may not end one. A
    /// number stays with the word it counts, unless that needs more lines than the height allows:
    /// at 32 only two fit, so "5" stays above.
    /// </summary>
    [Theory]
    [InlineData("aaa bbb ccc", "aaa bbb |ccc")]
    [InlineData("0123456789012", "01234567|89012")]
    [InlineData("one\ntwo", "one\n|two")]
    [InlineData("机器机器。机器", "机器机|器。机器")]
    [InlineData("はいは「いい", "はいは|「いい")]
    [InlineData("これは人々", "これは|人々")]
    [InlineData("三度の大当たり", "三度の|大当たり")]
    [InlineData("三度の大当たりだ", "三度の大|当たりだ")]
    [InlineData("今日も人々が", "今日も|人々が")]
    [InlineData("あと三と10回だ", "あと三と|10回だ")]
    [InlineData("二重フォント", "二重|フォント")]
    [InlineData("ブラックホール", "ブラック|ホール")]
    [InlineData("가나 다라", "가나 |다라")]
    [InlineData("owes 75 <sprite name=\"Coin\">", "owes |75 \uFFFC")]
    [InlineData("owes 75 coins", "owes |75 coins")]
    [InlineData("pays 5 red ones", "pays |5 red |ones")]
    [InlineData("pays 5 red ones", "pays 5 |red ones", 32)]
    [InlineData("nimm 5 Äpfel", "nimm |5 Äpfel")]
    [InlineData("on 666 none", "on 666 |none")]
    [InlineData("удача 5 на один", "удача 5 |на один")]
    [InlineData("행운 +3 추가", "행운 +3 |추가")]
    public void Lines_break_where_their_language_breaks_them(string text, string lines, float room = 100)
    {
        var label = Make(text, size: 16, width: 64, height: room);
        var broken = new List<string>();
        for (var i = 0; i < label.LetterCount; i++)
        {
            // Y points up, so a letter whose top is no higher than the previous letter's bottom
            // begins a new line. The 1 absorbs rounding.
            if (i > 0 && label.LetterRect(i).Max.Y < label.LetterRect(i - 1).Min.Y + 1)
                broken.Add("|");
            broken.Add(label.CharacterAt(i).ToString());
        }
        Assert.Equal(lines, string.Concat(broken));
    }

    [Fact]
    public void Centred_lines_are_about_equally_long()
    {
        var label = Make("00 00 00 00 00 00 00", size: 16, width: 140);
        Assert.InRange(label.RenderedSize.X, 120, 140);
        label.Alignment = TextAlignment.Center;
        // At 8 a character, left-aligned text puts six pairs (136) above one; centred, it becomes
        // four (88) above three, still on two lines.
        Assert.InRange(label.RenderedSize.X, 80, 100);
        Assert.Equal(32, label.RenderedSize.Y);
        label.GameObject.Rect.SizeDelta = new(192, 100);
        label.Text = "ここまで来ると、次のスピンに出る";
        // Sixteen full letters would fill a line of 192 with twelve; evened out they make two
        // lines of eight, 128 wide.
        Assert.InRange(label.RenderedSize.X, 128, 140);
    }

    [Fact]
    public void Automatic_size_is_the_largest_that_fits_without_breaking_words()
    {
        var label = Make("0000 0000", width: 64, height: 100);
        (label.AutoSize, label.MinFontSize, label.MaxFontSize) = (true, 2, 50);
        // Four digits are twice the font size wide, so 64 allows 32, and two such lines fit into
        // 100.
        Assert.Equal(32, label.RenderedFontSize, 1);
        label.GameObject.Rect.SizeDelta = new(64, 30);
        // Now the height decides: two lines share 30. On one line the text would have to be
        // smaller still to fit into 64.
        Assert.Equal(15, label.RenderedFontSize, 1);
        label.MaxFontSize = 10;
        Assert.Equal(10, label.RenderedFontSize);
    }

    /// <summary>Latin letters have air of their own, and no letter shrinks for it.</summary>
    [Theory]
    [InlineData("00 00", 40, 32)]
    [InlineData("中文 中文", 40, 34)]
    [InlineData("한글 한글", 40, 34)]
    [InlineData("中文 中文", 33, 33)]
    [InlineData("中文 中文", 32, 32)]
    [InlineData("中文 中文", 0, 34)]
    public void Lines_of_full_letters_keep_apart_where_there_is_room(string text, float room, float covered)
    {
        // A width of 36 holds two full letters, so the text takes two lines of 16. Full letters
        // get up to 2 between the lines, as far as the height allows: 33 leaves 1 and 32 leaves
        // none. A height of 0 sets no limit.
        var label = Make(text, size: 16, width: 36, height: room);
        Assert.Equal(covered, label.RenderedSize.Y);
        Assert.Equal(covered - 16, label.LetterRect(0).Min.Y - label.LetterRect(text.Length - 1).Min.Y, 3);
        (label.AutoSize, label.MaxFontSize) = (true, 16);
        // The gap gives way before the font size does, so the size stays at 16 even where the room
        // is only 32.
        Assert.Equal((16, covered), (label.RenderedFontSize, label.RenderedSize.Y));
    }

    [Fact]
    public void Alignment_anchor_and_margin_place_the_text_in_its_rectangle()
    {
        var label = Make("00", size: 16, width: 100, height: 60);
        Assert.Equal((new(-50, 14), new(-42, 30)), label.LetterRect(0));
        (label.Alignment, label.Anchor) = (TextAlignment.Right, TextAnchor.Bottom);
        label.Margin = new(0, 0, Right: 10, Bottom: 5);
        // The right edge is 50 - 10 = 40 and the text is 16 wide, so it begins at 24; the bottom
        // is -30 + 5 = -25.
        Assert.Equal((new(24, -25), new(32, -9)), label.LetterRect(0));
    }

    [Fact]
    public void No_break_spaces_show_as_spaces_and_every_script_has_letters()
    {
        Assert.Equal(Make("1 000").PreferredWidth, Make("1\u202F000").PreferredWidth);
        Assert.Equal(Make("1 000").PreferredWidth, Make("1\u00A0000").PreferredWidth);
        Assert.Equal(Make("债：7").PreferredWidth, Make("债： 7").PreferredWidth);
        foreach (var font in new[] { Fonts.Text, Fonts.TextSpaced, Fonts.TextJapanese, Fonts.Heading })
            foreach (var letter in "AéÄßñçãœЯщ漢语「あア한€—…«»№★→")
                Assert.True(font.Has(letter), $"{font.Name}: {letter}");
    }

    [Fact]
    public void Letters_appear_one_by_one_and_all_at_once_when_asked()
    {
        var label = Make("");
        var player = label.GameObject.Add(new LetterPlayer { LettersPerSecond = 10 });
        var heard = "";
        player.LetterShown += letter => heard += letter;
        World.Add(label.GameObject);

        player.ShowText("<color=red>hello</color> you");
        Assert.Equal((false, 0), (player.AllLettersShown, label.VisibleLetters));
        // Ten letters a second give three in 0.31 s, with a little over against rounding. The
        // tag's characters take no time.
        Step(seconds: 0.31);
        Assert.Equal("hel", heard);
        player.ShowAll();
        Assert.True(player.AllLettersShown);
        player.UsesEffects = false;
        player.ShowText("whole");
        Assert.True(player.AllLettersShown);
    }

    private static Label Make(string text, float size = 16, float width = Wide, float height = 100)
    {
        var thing = GameObject.NewRect("label");
        thing.Rect.SizeDelta = new(width, height);
        return thing.Add(new Label { Text = text, FontSize = size });
    }
}

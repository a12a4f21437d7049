/*
 * Maps engine textures to GPU textures for the renderer. Bind uploads a texture the first time it
 * is used and later sends only its changed rows, while TargetOf keeps framebuffers in the same
 * map, so that a grabbed picture can be bound like any other texture. Both stamp the entry with
 * the current frame. EndFrame advances that count and now and then sweeps out entries by those
 * stamps, so it has to run once after each frame's drawing.
 */
using Raylib_cs;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>The GPU copies of textures: made at first use, kept up to date, and dropped once disposed or long unseen.</summary>
internal sealed unsafe class GpuTextures : IDisposable
{
    /// <summary>
    /// In frames.
    /// </summary>
    private const int SweepInterval = 60;
    /// <summary>
    /// 16 MiB, counted over textures that the latest frame did not use.
    /// </summary>
    private const int UnseenBytesKept = 16 << 20;

    // In hundredths of a level. Plain trilinear filtering blurs outlines; half a level sharper still does not shimmer.
    private const int MipmapBias = -60;

    private readonly Dictionary<Texture, Entry> _entries = [];
    private readonly List<KeyValuePair<Texture, Entry>> _byLastUse = [];
    private readonly Texture _blank = new("Blank", 1, 1);
    private int _frame;

    public void DecodeNewcomers(DrawList list)
    {
        foreach (ref readonly var batch in list.Batches)
        {
            for (int slot = 0; slot < batch.TextureCount; slot++)
            {
                if (!_entries.ContainsKey(batch.Textures[slot]))
                    batch.Textures[slot].DecodeAhead();
            }
        }
    }

    public void Bind(Texture texture, int slot)
    {
        // Uploading binds on the active slot, so the slot is chosen first.
        Rlgl.ActiveTextureSlot(slot);
        // A disposed texture has nothing to upload, and a render target has no picture until
        // something is grabbed into it.
        if (texture.IsDisposed || (texture.IsRenderTarget && !_entries.ContainsKey(texture)))
            texture = _blank;
        if (_entries.TryGetValue(texture, out var entry))
            Refresh(texture, entry);
        else
            _entries[texture] = entry = new Entry(Upload(texture), null);
        entry.LastUsed = _frame;
        Rlgl.EnableTexture(entry.Handle.Id);
    }

    public Framebuffer TargetOf(Texture texture, int width, int height)
    {
        // A target of another size cannot be reused, so a resized window gets a new one at its
        // next grab.
        if (!_entries.TryGetValue(texture, out var entry) || (entry.Handle.Width, entry.Handle.Height) != (width, height))
        {
            entry?.Dispose();
            var target = new Framebuffer(width, height);
            _entries[texture] = entry = new Entry(target.Texture, target);
        }
        entry.LastUsed = _frame;
        return entry.Target!;
    }

    public void EndFrame()
    {
        if (++_frame % SweepInterval != 0)
            return;
        Texture.ForgetUnseen();
        int unseen = 0;
        _byLastUse.AddRange(_entries);
        // Newest first, so the byte budget is spent on the textures most likely to return and the
        // oldest fall outside it.
        _byLastUse.Sort(static (one, other) => other.Value.LastUsed.CompareTo(one.Value.LastUsed));
        foreach (var (texture, entry) in _byLastUse)
        {
            // The count has already advanced, so a texture used in the frame just ended has a
            // stamp of exactly _frame - 1 and costs nothing. With unseen textures of 10, 4 and 4
            // MiB, the sums are 10, 14 and 18, and the third is dropped.
            if (entry.LastUsed < _frame - 1)
                unseen += SizeOf(texture);
            if (!texture.IsDisposed && unseen <= UnseenBytesKept)
                continue;
            entry.Dispose();
            _entries.Remove(texture);
        }
        // Keeps the list's capacity for the next sweep but lets go of the textures.
        _byLastUse.Clear();
    }

    public void Dispose()
    {
        foreach (var entry in _entries.Values)
            entry.Dispose();
        _entries.Clear();
    }

    /// <summary>Each mipmap is a quarter of the one before.</summary>
    private static int SizeOf(Texture texture) =>
        texture.Width * texture.Height * texture.BytesPerPixel * (texture.Mipmaps ? 4 : 3) / 3;

    private static Texture2D Upload(Texture texture)
    {
        var format = texture.Format == TextureFormat.Rgba ? PixelFormat.UncompressedR8G8B8A8 : PixelFormat.UncompressedGrayscale;
        var handle = new Texture2D { Width = texture.Width, Height = texture.Height, Mipmaps = 1, Format = format };
        // The whole picture is sent below, so the pending rows are taken and discarded. Otherwise
        // the next Refresh would send them again.
        texture.TakeDirtyRows();
        // Uses the picture decoded ahead if there is one, else the texture's own pixels. It has to
        // stay alive until LoadTexture has read from it.
        using var picture = texture.TakeDecoded();
        fixed (byte* written = picture is null ? texture.ReadPixels() : null)
        {
            void* pixels = picture is null ? written : (void*)picture.GetPixels();
            handle.Id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, format, 1);
        }
        if (texture.Mipmaps)
        {
            // Updates the mipmap count in the handle, which SetTextureFilter consults, so it comes
            // before the filter is chosen.
            Raylib.GenTextureMipmaps(ref handle);
            Rlgl.TextureParameters(handle.Id, Rlgl.TEXTURE_MIPMAP_BIAS_RATIO, MipmapBias);
        }
        // Trilinear filtering reads two mipmaps per lookup, too costly where the CPU does the
        // drawing.
        var smooth = texture.Mipmaps && !GraphicsDriver.IsSoftware ? TextureFilter.Trilinear : TextureFilter.Bilinear;
        Raylib.SetTextureFilter(handle, texture.IsSmooth ? smooth : TextureFilter.Point);
        Raylib.SetTextureWrap(handle, texture.Repeats ? TextureWrap.Repeat : TextureWrap.Clamp);
        return handle;
    }

    private static void Refresh(Texture texture, Entry entry)
    {
        var (first, count) = texture.TakeDirtyRows();
        if (count == 0)
            return;
        var handle = entry.Handle;
        // Skips the rows before the first changed one: at 64 pixels of 4 bytes, row 10 starts at
        // byte 2560.
        fixed (byte* rows = &texture.Pixels[first * texture.Width * texture.BytesPerPixel])
            Rlgl.UpdateTexture(handle.Id, 0, first, texture.Width, count, handle.Format, rows);
        // The smaller levels derive from the full picture and would still show the old rows.
        if (texture.Mipmaps)
            Raylib.GenTextureMipmaps(ref handle);
    }

    private sealed class Entry(Texture2D handle, Framebuffer? target) : IDisposable
    {
        public Texture2D Handle => handle;
        public Framebuffer? Target => target;
        public int LastUsed { get; set; }

        public void Dispose()
        {
            // A framebuffer owns its texture and unloads both, so the handle is freed here only
            // when there is no framebuffer.
            if (target is null)
                Rlgl.UnloadTexture(handle.Id);
            else
                target.Dispose();
        }
    }
}
